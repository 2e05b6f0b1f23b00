import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { onAttempt } from '@/services/graphql/attempts';
import { ToastWindowsContext } from './ModalToasts';
import { ToastContext, useControllerState } from './ToastContext';
import { HEADER, ToastList } from './ToastList';
import { removeErrorsAction, toastReducer } from './toastState';

/** Holds the app's toasts and draws them over its content. */
export const ToastContextController = ({ children }: { children: ReactNode }) => {
  const [{ toasts }, dispatch] = useReducer(toastReducer, { toasts: [] });
  const isEmpty = !toasts.length;
  useEffect(
    // Each press in the app would redraw this otherwise.
    () => (isEmpty ? undefined : onAttempt((operation) => dispatch(removeErrorsAction(operation)))),
    [isEmpty],
  );
  const [modals, setModals] = useState<symbol[]>([]);
  const [head, setHead] = useState(0);
  return (
    <ToastContext value={useControllerState(dispatch)}>
      <ToastWindowsContext value={{ toasts, top: modals.at(-1), setModals, setHead }}>
        {children}
        <ToastList headHeight={Math.max(head, HEADER)} toasts={modals.length ? [] : toasts} />
      </ToastWindowsContext>
    </ToastContext>
  );
};

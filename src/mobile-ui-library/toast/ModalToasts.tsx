import { createContext, useContext, useEffect, useState } from 'react';
import { ToastList } from './ToastList';
import type { ToastRecord } from './toastState';

type ToastWindows = {
  toasts: ToastRecord[];
  /** The modal that was opened last. */
  top?: symbol;
  /** Returns the function that takes the modal out again. */
  enter: (modal: symbol) => () => void;
};

export const ToastWindowsContext = createContext<ToastWindows>({ toasts: [], enter: () => () => {} });

/** A modal is a window of its own, over the app's: while it is open, it shows the toasts. */
export const ModalToasts = () => {
  const { toasts, top, enter } = useContext(ToastWindowsContext);
  const [modal] = useState(() => Symbol('modal'));
  useEffect(() => enter(modal), [enter, modal]);
  return <ToastList toasts={top === modal ? toasts : []} />;
};

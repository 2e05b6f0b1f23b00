import { createContext, type Dispatch, useContext, useState } from 'react';
import { toastTimes } from '@/shared-common/toastTimes';
import {
  addToastAction,
  removeErrorsAction,
  removeToastAction,
  type ToastAction,
  type ToastRecord,
} from './toastState';

type NewToast = Pick<ToastRecord, 'content' | 'type' | 'operation' | 'teller' | 'attemptCount'>;

export type ToastContextValue = {
  /** A time to live of 0 or less keeps the toast until it is tapped. */
  addToast: (toast: NewToast, timeToLive?: number) => void;
  removeToast: (id: string) => void;
  /** For who has got on by another way than the one that failed. */
  removeErrors: () => void;
};

export const ToastContext = createContext<ToastContextValue>({
  addToast: () => {},
  removeToast: () => {},
  removeErrors: () => {},
});

export const useToastContext = () => useContext(ToastContext);

/** The operations on the toast list. Ids never repeat, also for toasts of the same millisecond. */
export const makeToastOperations = (dispatch: Dispatch<ToastAction>): ToastContextValue => {
  let lastId = 0;
  const removeToast = (id: string) => dispatch(removeToastAction(id));
  return {
    addToast: (toast, timeToLive = toastTimes.usual) => {
      lastId = Math.max(Date.now(), lastId + 1);
      const id = String(lastId);
      dispatch(addToastAction({ ...toast, id, timeToLive }));
      if (timeToLive > 0) setTimeout(() => removeToast(id), timeToLive);
    },
    removeToast,
    removeErrors: () => dispatch(removeErrorsAction()),
  };
};

export const useControllerState = (dispatch: Dispatch<ToastAction>): ToastContextValue =>
  useState(() => makeToastOperations(dispatch))[0];

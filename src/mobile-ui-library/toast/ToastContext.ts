import { createContext, type Dispatch, useContext, useState } from 'react';
import { addToastAction, removeToastAction, type ToastAction, type ToastRecord } from './toastState';

export type ToastContextValue = {
  /** A time to live of 0 or less keeps the toast until it is tapped. */
  addToast: (toast: Pick<ToastRecord, 'content' | 'type'>, timeToLive?: number) => void;
  removeToast: (id: string) => void;
};

export const ToastContext = createContext<ToastContextValue>({ addToast: () => {}, removeToast: () => {} });

export const useToastContext = () => useContext(ToastContext);

/** The operations on the toast list. Ids never repeat, also for toasts of the same millisecond. */
export const makeToastOperations = (dispatch: Dispatch<ToastAction>): ToastContextValue => {
  let lastId = 0;
  const removeToast = (id: string) => dispatch(removeToastAction(id));
  return {
    addToast: (toast, timeToLive = 5000) => {
      lastId = Math.max(Date.now(), lastId + 1);
      const id = String(lastId);
      dispatch(addToastAction({ ...toast, id, timeToLive }));
      if (timeToLive > 0) setTimeout(() => removeToast(id), timeToLive);
    },
    removeToast,
  };
};

export const useControllerState = (dispatch: Dispatch<ToastAction>): ToastContextValue =>
  useState(() => makeToastOperations(dispatch))[0];

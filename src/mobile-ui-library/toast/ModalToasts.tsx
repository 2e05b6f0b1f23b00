import { createContext, type Dispatch, type SetStateAction, useContext, useEffect, useState } from 'react';
import { HEADER, ToastList } from './ToastList';
import type { ToastRecord } from './toastState';

type ToastWindows = {
  toasts: ToastRecord[];
  /** The modal that was opened last. */
  top?: symbol;
  setModals: Dispatch<SetStateAction<symbol[]>>;
  /** How far down the head of the screen in use reaches, below the status bar. */
  setHead: (height: number) => void;
};

export const ToastWindowsContext = createContext<ToastWindows>({
  toasts: [],
  setModals: () => {},
  setHead: () => {},
});

/** A modal is a window of its own, over the app's: while it is open, it shows the toasts. */
export const ModalToasts = ({ isFullScreen = false }) => {
  const { toasts, top, setModals } = useContext(ToastWindowsContext);
  const [modal] = useState(() => Symbol('modal'));
  useEffect(() => {
    setModals((open) => [...open, modal]);
    return () => setModals((open) => open.filter((each) => each !== modal));
  }, [setModals, modal]);
  return <ToastList headHeight={isFullScreen ? HEADER : 0} toasts={top === modal ? toasts : []} />;
};

import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { ToastWindowsContext } from './ModalToasts';

/** Keeps toasts off the head of a screen that has more to say there than a header. */
export const useToastsBelow = (height: number) => {
  const { setHead } = useContext(ToastWindowsContext);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    setHead(height);
    return () => setHead(0);
  }, [isFocused, height, setHead]);
};

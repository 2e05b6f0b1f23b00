import { useEffect, useState } from 'react';
import { sessionRestored } from './sessionRestored';

let isRestored = false;
sessionRestored.then(() => {
  isRestored = true;
});

/** Whether it is known who uses the app. After `patience` milliseconds a slow restore counts as signed out. */
export const useSessionRestored = (patience: number) => {
  const [isSettled, setIsSettled] = useState(isRestored);

  useEffect(() => {
    const settle = () => setIsSettled(true);
    const timer = setTimeout(settle, patience);
    sessionRestored.then(settle);
    return () => clearTimeout(timer);
  }, [patience]);

  return isSettled;
};

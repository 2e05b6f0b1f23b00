import { useRef } from 'react';

/** For what may not run twice: a second press comes before the first one's state is drawn. */
export const useOneAtATime = () => {
  const isRunning = useRef(false);
  return async (act: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await act().finally(() => {
      isRunning.current = false;
    });
  };
};

import { useEffect, useEffectEvent } from 'react';

const listeners = new Set<() => void>();

/** Tells the fields that all filters are being cleared, since what is still being typed stands in none of them. */
export const announceClearing = () => {
  for (const listener of listeners) listener();
};

export const useOnClearing = (act: () => void) => {
  const clear = useEffectEvent(act);
  useEffect(() => {
    const listener = () => clear();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, []);
};

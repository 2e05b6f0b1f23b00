import { type RefObject, useEffect } from 'react';

const DELAY = 300;

/** Moves the focus to an input once the screen that it stands on has come to rest. */
export const useDelayedAutoFocus = (target: RefObject<{ focus: () => void } | null>, enabled: boolean) => {
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => target.current?.focus(), DELAY);
    return () => clearTimeout(timer);
  }, [enabled, target]);
};

import { useEffect, useState } from 'react';

const PAUSE = 400;

const makeTypingPause = () => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let next: (() => void) | undefined;
  const cancel = () => {
    clearTimeout(timer);
    next = undefined;
  };
  const finish = () => {
    const act = next;
    cancel();
    act?.();
  };
  return {
    /** Acts once nothing has been typed for a moment. Only the last action counts. */
    wait: (act: () => void) => {
      cancel();
      next = act;
      timer = setTimeout(finish, PAUSE);
    },
    /** Acts at once on what still waits. */
    finish,
    cancel,
    isWaiting: () => next !== undefined,
  };
};

const finishers = new Set<() => void>();

/** Takes what was typed a moment ago into the search, for whoever uses the search right now. */
export const finishTyping = () => {
  for (const finish of finishers) finish();
};

/** `atEnd` is what becomes of typing that still waits when its field goes away. */
export const useTypingPause = (atEnd: 'finish' | 'cancel') => {
  const [pause] = useState(makeTypingPause);
  useEffect(() => {
    if (atEnd === 'finish') finishers.add(pause.finish);
    return () => {
      finishers.delete(pause.finish);
      pause[atEnd]();
    };
  }, [pause, atEnd]);
  return pause;
};

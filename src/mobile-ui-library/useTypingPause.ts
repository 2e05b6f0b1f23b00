import { useEffect, useState } from 'react';

const makeTypingPause = (milliseconds: number) => {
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
      timer = setTimeout(finish, milliseconds);
    },
    /** Acts at once on what still waits. */
    finish,
    cancel,
    isWaiting: () => next !== undefined,
  };
};

/** `atEnd` is what becomes of typing that still waits when its field goes away. */
export const useTypingPause = (atEnd: 'finish' | 'cancel', milliseconds: number) => {
  const [pause] = useState(() => makeTypingPause(milliseconds));
  useEffect(() => pause[atEnd], [pause, atEnd]);
  return pause;
};

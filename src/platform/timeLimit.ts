/** Device and timer don't agree to the millisecond. */
const TOLERANCE = 2000;

/**
 * Calls `end` after that long with the app in use, and returns what prevents it. No timer runs while the app is away:
 * back again, the answer that it missed may be about to arrive, and gets the whole time once more.
 */
export const startTimeLimit = (milliseconds: number, end: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    const since = Date.now();
    timer = setTimeout(() => {
      const wasAway = Date.now() - since > milliseconds + TOLERANCE;
      if (wasAway) start();
      else end();
    }, milliseconds);
  };
  start();
  return () => clearTimeout(timer);
};

/** Rejects with this message when the work takes longer. */
export const limitTime = async <TResult>(
  work: Promise<TResult>,
  milliseconds: number,
  message: string,
): Promise<TResult> => {
  let stop = () => {};
  const limit = new Promise<never>((_resolve, reject) => {
    stop = startTimeLimit(milliseconds, () => reject(new Error(message)));
  });
  return Promise.race([work, limit]).finally(stop);
};

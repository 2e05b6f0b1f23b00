/** On a phone, requests would wait for a lost server forever. */
export const TIME_LIMIT = 30_000;

/** Rejects when the work takes longer than 30 seconds. */
export const inTime = async <TResult>(work: Promise<TResult>): Promise<TResult> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('Request timed out')), TIME_LIMIT);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
};

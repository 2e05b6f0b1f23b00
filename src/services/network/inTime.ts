import { startTimeLimit } from '@/platform/startTimeLimit';

/** On a phone, requests would wait for a lost server forever. */
export const TIME_LIMIT = 30_000;

/** Rejects when the work takes longer than 30 seconds. */
export const inTime = async <TResult>(work: Promise<TResult>): Promise<TResult> => {
  let stop = () => {};
  const limit = new Promise<never>((_resolve, reject) => {
    stop = startTimeLimit(TIME_LIMIT, () => reject(new Error('Request timed out')));
  });
  return Promise.race([work, limit]).finally(stop);
};

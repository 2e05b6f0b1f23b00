import { limitTime } from '@/platform/timeLimit';

/** On a phone, requests would wait for a lost server forever. */
export const REQUEST_TIME_LIMIT = 30_000;

/** Rejects when the work takes longer than that. */
export const inTime = <TResult>(work: Promise<TResult>) =>
  limitTime(work, REQUEST_TIME_LIMIT, 'Request timed out');

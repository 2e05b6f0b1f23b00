/** What the device remembers of launches and questions. Dates are ISO texts. */
export type RatingRecord = {
  loginCount: number;
  lastLoginDate: string;
  numberOfQueries: number;
  lastTimeQueried: string | null;
};

const DAY = 86_400_000;
const LAUNCHES_BEFORE_QUESTION = 10;
const DAYS_BETWEEN_QUESTIONS = 121;
const MOST_QUESTIONS = 3;

/** In whole days, the nearest: twelve hours are one. */
export const getDifferenceBetweenDates = (stored: string | null | undefined, now = new Date()) =>
  stored ? Math.round((now.getTime() - new Date(stored).getTime()) / DAY) : 0;

/** The record after a launch. Launches of the same half day count as one. */
export const countLaunch = (record: RatingRecord | undefined, now: Date): RatingRecord => {
  const launch = { lastLoginDate: now.toISOString() };
  if (!record) return { loginCount: 1, ...launch, numberOfQueries: 0, lastTimeQueried: null };
  if (getDifferenceBetweenDates(record.lastLoginDate, now) <= 0) return record;
  return { ...record, loginCount: record.loginCount + 1, ...launch };
};

/** Whether it is time for the question, by the record as it was before this launch. */
export const isTimeToAsk = (record: RatingRecord | undefined, now: Date) => {
  if (!record || record.loginCount < LAUNCHES_BEFORE_QUESTION) return false;
  if (!record.lastTimeQueried) return true;
  return (
    getDifferenceBetweenDates(record.lastTimeQueried, now) > DAYS_BETWEEN_QUESTIONS &&
    record.numberOfQueries < MOST_QUESTIONS
  );
};

export const countQuestion = (record: RatingRecord, now: Date): RatingRecord => ({
  ...record,
  numberOfQueries: record.numberOfQueries + 1,
  lastTimeQueried: now.toISOString(),
});

const DAY = 24 * 60 * 60 * 1000;
const WEEK = 7 * DAY;

/** Whole weeks, rounded down also into the past: yesterday is -1. With `cutToDays`, UTC days are compared. */
export const weeksBetween = (from: Date, to: Date, cutToDays = false): number => {
  const instant = (date: Date) => date.getTime() - (cutToDays ? date.getTime() % DAY : 0);
  return Math.floor((instant(to) - instant(from)) / WEEK);
};

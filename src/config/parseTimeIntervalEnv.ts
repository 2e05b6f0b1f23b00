import { days, hours, minutes, seconds } from './timeUnits';

const units = { d: days, h: hours, m: minutes, s: seconds };

/** A duration such as "14d", in milliseconds. */
export const parseTimeIntervalEnv = (text: string) => {
  const [, count, unit] = text.match(/^(\d+)([dhms])$/) ?? [];
  if (!count || !unit) {
    throw new Error(`Expected string like: "123d", "123h", "123m", "123s" but got: "${text}"`);
  }
  return units[unit as keyof typeof units](Number(count)); // the pattern lets only these units pass
};

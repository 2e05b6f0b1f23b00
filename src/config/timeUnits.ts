const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** To and from milliseconds, which all durations are counted in. */
export const seconds = (count: number) => count * SECOND;
export const minutes = (count: number) => count * MINUTE;
export const hours = (count: number) => count * HOUR;
export const days = (count: number) => count * DAY;
export const toDays = (milliseconds: number) => milliseconds / DAY;

/** Two taps within this time, in milliseconds, are meant as one. */
export const DOUBLE_TAP = 400;

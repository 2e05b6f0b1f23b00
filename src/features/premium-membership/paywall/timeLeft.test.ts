/*
 * Checks the wording at its edges: seconds are dropped, a zero part is left out, and negative time
 * gives an empty string.
 */
import { getBuyerVasPremiumMessageFormattedTimeLeft } from './getBuyerVasPremiumMessageFormattedTimeLeft';

test.each([
  [26, 5, 30, '26h 5min'],
  [3, 0, 0, '3h'],
  [0, 45, 10, '45min'],
  [0, 0, 59, ''],
  [-1, 0, 0, ''],
])('%i h %i min %i s reads "%s"', (hours, minutes, seconds, expected) => {
  const milliseconds = ((hours * 60 + minutes) * 60 + seconds) * 1000;
  expect(getBuyerVasPremiumMessageFormattedTimeLeft(milliseconds)).toBe(expected);
});

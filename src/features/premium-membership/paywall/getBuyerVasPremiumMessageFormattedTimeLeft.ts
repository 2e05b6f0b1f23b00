/**
 * Rounds down to whole minutes, counts negative time as zero and drops zero parts: 93,930,000 ms
 * are 1565 minutes, hence 26 hours and 5 minutes.
 */
const MINUTE = 60_000;

/** "26h 5min"; nothing for less than a minute. */
export const getBuyerVasPremiumMessageFormattedTimeLeft = (milliseconds: number) => {
  const minutes = Math.floor(Math.max(milliseconds, 0) / MINUTE);
  const parts = [
    { count: Math.floor(minutes / 60), unit: 'h' },
    { count: minutes % 60, unit: 'min' },
  ];
  return parts
    .filter(({ count }) => count > 0)
    .map(({ count, unit }) => `${count}${unit}`)
    .join(' ');
};

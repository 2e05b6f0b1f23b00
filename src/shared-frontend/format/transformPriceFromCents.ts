export const transformPriceFromCents = (value: unknown, fallback = 0) =>
  typeof value === 'number' ? value / 100 : fallback;

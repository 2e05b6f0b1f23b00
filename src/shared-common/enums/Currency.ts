export const Currency = {
  GBP: 'GBP',
  EUR: 'EUR',
  CZK: 'CZK',
  SEK: 'SEK',
  USD: 'USD',
} as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

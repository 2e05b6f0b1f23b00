export const LocaleKey = {
  EN: 'EN',
  SE: 'SE',
  NL: 'NL',
  ES: 'ES',
  IT: 'IT',
  CS: 'CS',
} as const;
export type LocaleKey = (typeof LocaleKey)[keyof typeof LocaleKey];

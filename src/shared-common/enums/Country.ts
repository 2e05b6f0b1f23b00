export const Country = {
  All: 'all',
  GB: 'GB',
  SE: 'SE',
  IE: 'IE',
  ES: 'ES',
  IT: 'IT',
  NL: 'NL',
  BE: 'BE',
  DE: 'DE',
  CZ: 'CZ',
  DK: 'DK',
  FI: 'FI',
  NO: 'NO',
  US: 'US',
} as const;
export type Country = (typeof Country)[keyof typeof Country];

export const Platforms = {
  Brindlewick: 'Brindlewick',
  QT: 'QT',
  OV: 'OV',
  ZL: 'ZL',
  KV: 'KV',
  WX: 'WX',
  DR: 'DR',
} as const;
export type Platforms = (typeof Platforms)[keyof typeof Platforms];

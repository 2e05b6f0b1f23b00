export const FastlyImageSize = {
  thumb64: '64',
  thumb120: '120',
  thumb192: '192',
  thumb480: '480',
  thumb749: '749',
  thumb938: '938',
} as const;
export type FastlyImageSize = (typeof FastlyImageSize)[keyof typeof FastlyImageSize];

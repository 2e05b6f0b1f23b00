export const VasType = {
  Boost: 'Boost',
} as const;
export type VasType = (typeof VasType)[keyof typeof VasType];

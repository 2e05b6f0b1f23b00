export const VasProductType = {
  Bump: 'Bump',
  Highlight: 'Highlight',
  Premium: 'Premium',
  Vip: 'Vip',
  Service: 'Service',
} as const;
export type VasProductType = (typeof VasProductType)[keyof typeof VasProductType];

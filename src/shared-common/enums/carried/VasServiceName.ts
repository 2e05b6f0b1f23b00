export const VasServiceName = {
  Bump: 'vas:service.bump',
  Highlight: 'vas:service.highlight',
  Premium: 'vas:service.premium',
  Vip: 'vas:service.vip',
} as const;
export type VasServiceName = (typeof VasServiceName)[keyof typeof VasServiceName];

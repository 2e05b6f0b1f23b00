export const SubscriptionType = {
  Individual: 'Individual',
  Breeder: 'Breeder',
  RescueCenter: 'RescueCenter',
  FeaturedBreeder: 'FeaturedBreeder',
  CompanyS: 'CompanyS',
  CompanyM: 'CompanyM',
  CompanyL: 'CompanyL',
} as const;
export type SubscriptionType = (typeof SubscriptionType)[keyof typeof SubscriptionType];

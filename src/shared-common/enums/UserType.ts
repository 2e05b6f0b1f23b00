export const UserType = {
  Individual: 'Individual',
  FeaturedIndividual: 'FeaturedIndividual',
  Breeder: 'Breeder',
  FeaturedBreeder: 'FeaturedBreeder',
  Rescue: 'Rescue',
  FeaturedRescue: 'FeaturedRescue',
  CompanyFree: 'CompanyFree',
  CompanySmall: 'CompanySmall',
  CompanyMedium: 'CompanyMedium',
  CompanyLarge: 'CompanyLarge',
  Marketer: 'Marketer',
} as const;
export type UserType = (typeof UserType)[keyof typeof UserType];

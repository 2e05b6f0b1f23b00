export const ListingPackage = {
  Basic: 'basic',
  Advanced: 'advanced',
  Premium: 'premium',
} as const;
export type ListingPackage = (typeof ListingPackage)[keyof typeof ListingPackage];

export const HorsesListingType = {
  ForSale: 'horses.listingType.forSale',
  ForStud: 'horses.listingType.forStud',
  Wanted: 'horses.listingType.wanted',
} as const;
export type HorsesListingType = (typeof HorsesListingType)[keyof typeof HorsesListingType];

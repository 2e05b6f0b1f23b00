export const AccessoriesListingType = {
  ForSale: 'accessories.listingType.forSale',
  Wanted: 'accessories.listingType.wanted',
} as const;
export type AccessoriesListingType = (typeof AccessoriesListingType)[keyof typeof AccessoriesListingType];

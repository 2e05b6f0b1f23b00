export const PropertiesListingType = {
  ForSale: 'properties.listingType.forSale',
  ToRent: 'properties.listingType.forAdoption',
  WantToSell: 'properties.listingType.wantToSell',
  WantToRent: 'properties.listingType.wantToRent',
} as const;
export type PropertiesListingType = (typeof PropertiesListingType)[keyof typeof PropertiesListingType];

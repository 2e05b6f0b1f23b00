export const PetsListingType = {
  ForSale: 'pets.listingType.forSale',
  ForAdoption: 'pets.listingType.forAdoption',
  ForStud: 'pets.listingType.forStud',
  Wanted: 'pets.listingType.wanted',
} as const;
export type PetsListingType = (typeof PetsListingType)[keyof typeof PetsListingType];

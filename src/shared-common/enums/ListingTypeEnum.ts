export const ListingTypeEnum = {
  ForSale: 'ForSale',
  ForAdoption: 'ForAdoption',
  ForStud: 'ForStud',
  Wanted: 'Wanted',
  Offered: 'Offered',
  ToRent: 'ToRent',
  WantToSell: 'WantToSell',
  WantToRent: 'WantToRent',
} as const;
export type ListingTypeEnum = (typeof ListingTypeEnum)[keyof typeof ListingTypeEnum];

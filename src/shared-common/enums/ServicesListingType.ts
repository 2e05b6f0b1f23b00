export const ServicesListingType = {
  Offered: 'services.listingType.offered',
  Wanted: 'services.listingType.wanted',
} as const;
export type ServicesListingType = (typeof ServicesListingType)[keyof typeof ServicesListingType];

import { getListingIdentifier, type ListingRecord } from '@/features/listing-tile/ListingRecord';

export type ResultRow = {
  /** A listing may stand in both sections, so the section belongs to its name. */
  key: string;
  listing: ListingRecord;
  isLastBoosted: boolean;
};

export const makeResultRows = (
  boostedListings: readonly ListingRecord[],
  listings: readonly ListingRecord[],
): ResultRow[] => [
  ...boostedListings.map((listing, index) => ({
    key: `boosted-${getListingIdentifier(listing)}`,
    listing,
    isLastBoosted: index === boostedListings.length - 1,
  })),
  ...listings.map((listing) => ({
    key: `regular-${getListingIdentifier(listing)}`,
    listing,
    isLastBoosted: false,
  })),
];

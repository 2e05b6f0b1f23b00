import { getListingIdentifier, type ListingCard } from '@/features/listing-tile/ListingCard';

export type ResultRow = {
  /** A listing may stand in both sections, so the section belongs to its name. */
  key: string;
  listing: ListingCard;
  isLastBoosted: boolean;
};

export const makeResultRows = (
  boostedListings: readonly ListingCard[],
  listings: readonly ListingCard[],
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

import { ListingTileFragmentDoc, PetListingTileFragmentDoc } from '@/shared-frontend/listings/card.generated';

/** What a card and the head of a page have in common, by the kind of listing. */
export const listingHeadFragments = {
  Listing: { fragment: ListingTileFragmentDoc, fragmentName: 'ListingTile' },
  PetListing: { fragment: PetListingTileFragmentDoc, fragmentName: 'PetListingTile' },
};

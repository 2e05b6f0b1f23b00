import type { ApolloCache } from '@apollo/client';
import type { ListingRecord } from '@/features/listing-tile/ListingRecord';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { listingHeadFragments } from './listingHeadFragments';

/** For cards whose list isn't in the cache: their page shows at once what they knew. */
export const keepListingHead = (cache: ApolloCache, listing: ListingRecord) => {
  const kind = isPetListing(listing) ? 'PetListing' : 'Listing';
  const id = cache.identify({ __typename: kind, ...listing });
  cache.writeFragment<ListingRecord>({ id, ...listingHeadFragments[kind], data: listing });
};

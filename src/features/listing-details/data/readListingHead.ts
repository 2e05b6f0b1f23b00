import type { ApolloCache } from '@apollo/client';
import { getTileImageUrl } from '@/features/listing-tile/getTileImageUrl';
import type { ListingTileFragment, PetListingTileFragment } from '@/shared-frontend/listings/card.generated';
import type { ListingHead } from '../ListingRecord';
import { listingHeadFragments } from '../listingHeadFragments';

type Kind = 'Listing' | 'PetListing';
type Records = Record<string, { slug?: string; petSlug?: string } | undefined>;

/** What a card has read of the listing, or nothing when no card showed it. */
export const readListingHead = (cache: ApolloCache, kind: Kind, slug?: string): ListingHead | undefined => {
  if (!slug) return undefined;
  // The cache knows its records by id, and a route carries the slug alone.
  const records = cache.extract() as Records;
  const slugField = kind === 'PetListing' ? 'petSlug' : 'slug';
  const id = Object.keys(records).find(
    (key) => key.startsWith(`${kind}:`) && records[key]?.[slugField] === slug,
  );
  if (!id) return undefined;
  const card = cache.readFragment<ListingTileFragment | PetListingTileFragment>({
    id,
    ...listingHeadFragments[kind],
    returnPartialData: true, // each list has a description of its own length, which isn't needed here
  });
  if (!card?.generalInformation?.title) return undefined;
  const count = (card.imagesCount ?? 0) + (card.videosCount ?? 0);
  return {
    listing: { ...card, created_at: '', favoritesCount: 0, viewsCount: 0 },
    // As many places as there will be, so that the gallery only fills up.
    media: Array.from({ length: count }, (_place, index) => {
      const uri = (index === 0 && getTileImageUrl(card.profileImage)) || '';
      return { type: 'image', uri, thumbUri: uri };
    }),
  };
};

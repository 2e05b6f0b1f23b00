import type { ListingTileFragment, PetListingTileFragment } from '@/shared-frontend/listings/card.generated';

type Image = { originalImage?: string | null };
export type TileVideo = {
  id: string;
  url?: string | null;
  type?: string | null;
  thumbs?: string | null;
  hlsUrl?: string | null;
};

/** Only the search brings pictures and films along; other lists show the cover alone. */
type Media = { images?: (Image | null)[] | null; videos?: (TileVideo | null)[] | null };

/** What a card shows of a listing of either kind. */
export type ListingRecord = (ListingTileFragment | PetListingTileFragment) & Media;

/** Names a listing in lists: a litter's pets share the id of their advert. */
export const getListingIdentifier = (listing: { id: string } | { id: string; petId: string }) =>
  'petId' in listing ? listing.petId : listing.id;

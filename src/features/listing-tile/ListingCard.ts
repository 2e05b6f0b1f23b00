import type { GalleryVideoRecord } from '@/features/listing-media/formatGalleryMedia';
import type { ListingTileFragment, PetListingTileFragment } from '@/shared-frontend/listings/card.generated';

type Image = { originalImage?: string | null };

/** Only the search brings pictures and films along; other lists show the cover alone. */
type Media = { images?: (Image | null)[] | null; videos?: (GalleryVideoRecord | null)[] | null };

/** What a card shows of a listing of either kind. */
export type ListingCard = (ListingTileFragment | PetListingTileFragment) & Media;

/** Names a listing in lists: a litter's pets share the id of their advert. */
export const getListingIdentifier = (listing: { id: string } | { id: string; petId: string }) =>
  'petId' in listing ? listing.petId : listing.id;

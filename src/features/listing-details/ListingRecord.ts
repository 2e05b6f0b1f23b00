import type { GalleryItem } from '@/features/listing-media/GalleryItem';
import type {
  ListingDetailsFragment,
  ListingPetDetailsFragment,
  PetListingDetailsFragment,
} from './listingDetails.generated';

/** What a page shows: an advert as a whole, or one pet of it. */
export type ListingRecord = ListingDetailsFragment | PetListingDetailsFragment;
export type LitterPet = ListingPetDetailsFragment;
export type Seller = NonNullable<ListingRecord['user']>;

export type ListingDetailsParams = {
  slug: string;
  /** The page that led here, by its route's key. */
  openedFrom?: string;
  /** What goes on by itself, for whoever had to sign in first. */
  openChatOnMount?: boolean;
  showPhoneNumbersOnMount?: boolean;
  scrollToLitterList?: boolean;
};

/** Enough for the top of a page. */
export type ListingHead = { listing: ListingRecord; media: GalleryItem[] };

export type ListingDetailsData = {
  listing?: ListingRecord | null;
  /** What the card knew already, for as long as the rest is on its way. */
  head?: ListingHead;
  loading: boolean;
  /** Why there is no listing, though there may be one. */
  error?: unknown;
  refresh: () => Promise<void>;
  isRefreshing: boolean;
  litter: LitterPet[];
};

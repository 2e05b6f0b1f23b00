import { LISTINGS_ROUTE } from '@/navigation/routes';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import type { ListingCard } from './ListingCard';
import { keepPressedCard } from './pressedCard';

type DetailsRoute = typeof LISTINGS_ROUTE.ListingDetails | typeof LISTINGS_ROUTE.PetListingDetails;
type DetailsParams = { slug?: string | null } & Record<string, unknown>;

/** Opens a listing from its card, with the navigate or push action of the stack that shows it. */
export const listingNavigate = ({
  listing,
  navigateFunction,
  options,
}: {
  listing: ListingCard;
  navigateFunction: (route: DetailsRoute, params: DetailsParams) => void;
  options?: Record<string, unknown>;
}) => {
  keepPressedCard(listing);
  if (isPetListing(listing))
    navigateFunction(LISTINGS_ROUTE.PetListingDetails, { slug: listing.petSlug, ...options });
  else navigateFunction(LISTINGS_ROUTE.ListingDetails, { slug: listing.slug, ...options });
};

/** Where a slug leads when nothing else is known of the listing. */
export const getListingNavigateScreenByFlag = (isPetListingSearchEnabled: boolean): DetailsRoute =>
  isPetListingSearchEnabled ? LISTINGS_ROUTE.PetListingDetails : LISTINGS_ROUTE.ListingDetails;

import { LISTINGS_ROUTE } from '@/navigation/routes';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';

type OpenableListing = { slug?: string | null } | { slug?: string | null; petSlug?: string | null };
type DetailsRoute = typeof LISTINGS_ROUTE.ListingDetails | typeof LISTINGS_ROUTE.PetListingDetails;
type DetailsParams = { slug?: string | null } & Record<string, unknown>;

/** Opens a listing from its record, with the navigate or push action of the stack that shows it. */
export const listingNavigate = ({
  listing,
  navigateFunction,
  options,
}: {
  listing: OpenableListing;
  navigateFunction: (route: DetailsRoute, params: DetailsParams) => void;
  options?: Record<string, unknown>;
}) =>
  isPetListing(listing)
    ? navigateFunction(LISTINGS_ROUTE.PetListingDetails, { slug: listing.petSlug, ...options })
    : navigateFunction(LISTINGS_ROUTE.ListingDetails, { slug: listing.slug, ...options });

/** Where a slug leads when nothing else is known of the listing. */
export const getListingNavigateScreenByFlag = (isPetListingSearchEnabled: boolean): DetailsRoute =>
  isPetListingSearchEnabled ? LISTINGS_ROUTE.PetListingDetails : LISTINGS_ROUTE.ListingDetails;

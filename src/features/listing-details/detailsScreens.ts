import { lazyPart } from '@/navigation/lazyPart';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import type { ListingDetailsParams } from './ListingRecord';

/**
 * Another listing is another page: without it, the page below would be filled anew. So is the same one, when
 * another page leads to it: the one that lies further down stays on the way back.
 */
const getId = ({ params }: { params?: Partial<ListingDetailsParams> }) =>
  params && `${params.slug} ${params.openedFrom}`;

/** The pages of listings, for every stack that opens them. */
export const detailsScreens = {
  [LISTINGS_ROUTE.ListingDetails]: {
    component: lazyPart(async () => (await import('./ListingDetails')).ListingDetails),
    getId,
  },
  [LISTINGS_ROUTE.PetListingDetails]: {
    component: lazyPart(async () => (await import('./PetListingDetails')).PetListingDetails),
    getId,
  },
};

/** One pet of a litter slides up from below: it is a closer look, not another page. */
export const litterDetailsScreen = {
  component: lazyPart(async () => (await import('./LitterDetails')).LitterDetails),
  options: { headerShown: false, animation: 'fade_from_bottom', animationDuration: 250 },
} as const;

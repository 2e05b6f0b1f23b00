/*
 * Reports a listing made a favourite to analytics, as the advert's tracking properties plus the
 * source of the press. The source is spread last, so it wins over a property of the same name.
 */
import { amplitude } from '@/services/analytics/amplitude';
import type { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

type Listing = Parameters<typeof getTrackingAdvertProperties>[0];

export const listingFavoritedAmplitudeEvent = ({
  listing,
  ostrellSource = '',
}: {
  listing: Listing;
  ostrellSource?: ListingOstrellSource | '';
}) =>
  amplitude.listingFavorited({ ...getTrackingAdvertProperties(listing), 'Product Source': ostrellSource });

import { amplitude } from '@/services/analytics/amplitude';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';
import type { ListingRecord } from '../ListingRecord';

export const makeAdDetailsViewedProperties = (listing: ListingRecord) => ({
  ...getTrackingAdvertProperties(listing),
  'Is Boosted': listing.isBoosted ?? false,
  'Avg Response Time': listing.user?.averageResponseTime ?? 0,
  'Ad Videos Count': listing.videos?.length,
  // The gallery shows pictures first.
  'Ad Media First Video Index': listing.videos?.length ? (listing.images?.length ?? 0) : undefined,
});

export const sendAdDetailsViewedAmplitudeEvent = (listing: ListingRecord) =>
  amplitude.adDetailsViewed(makeAdDetailsViewedProperties(listing));

import type { getBuyerVasPremiumMessageTimeLeftMs } from '@/features/listing-tile/premiumMessaging';
import type { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

export const BUYER_VAS_ROUTE = { PremiumFeature: 'PremiumFeature' } as const;

/** What the paywall reads of the listing whose seller was to be written to. */
export type PremiumListing = NonNullable<Parameters<typeof getTrackingAdvertProperties>[0]> &
  Parameters<typeof getBuyerVasPremiumMessageTimeLeftMs>[0]['listing'] & { slug?: string | null };

export type PremiumFeatureRouteParams = { listing: PremiumListing };

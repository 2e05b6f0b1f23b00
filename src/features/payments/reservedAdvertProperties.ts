import type { NegotiationAdvertProperties } from '@/services/analytics/TrackingPlanEvents';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { convertAnalyticsPriceToEur } from '@/shared-frontend/tracking/convertAnalyticsPriceToEur';
import type { NegotiationTrackingMetadata } from './NegotiationTrackingMetadata';

type Options = { marketplace: Pick<MarketplaceConfig, 'currency'>; metadata: NegotiationTrackingMetadata };

/** What the events of a reservation say about its advert. */
export const getTrackingAdvertProperties = ({
  marketplace,
  metadata,
}: Options): NegotiationAdvertProperties => {
  const { channel, listing, pet } = metadata;
  const [category = '', subcategory = ''] = listing?.category?.split('.') ?? [];
  return {
    'Ad Category': category,
    'Ad ID': listing?.id ?? '',
    'Ad Location': '',
    'Ad Pet Breed': listing?.breed ?? '',
    'Ad Pet DOB': listing?.dateOfBirth ?? '',
    'Ad Price': channel ? String(channel.price) : '',
    'Ad Price EUR': convertAnalyticsPriceToEur(marketplace, channel?.price),
    'Ad Price Local': channel?.price,
    'Ad Subcategory': subcategory,
    'Ad Type': listing?.type ?? '',
    'Female Pets Count': listing?.numberOfFemales,
    'Male Pets Count': listing?.numberOfMales,
    'Pet ID': pet?.id,
  };
};

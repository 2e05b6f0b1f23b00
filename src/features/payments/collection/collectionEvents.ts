import { amplitude } from '@/services/analytics/amplitude';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { NegotiationTrackingMetadata } from '../NegotiationTrackingMetadata';
import { getTrackingAdvertProperties } from '../reservedAdvertProperties';

type Options = { marketplace: Pick<MarketplaceConfig, 'currency'>; metadata: NegotiationTrackingMetadata };

export const petRehomingConfirmedAmplitudeEvent = ({ marketplace, metadata }: Options) =>
  amplitude.petRehomingConfirmed({
    ...getTrackingAdvertProperties({ marketplace, metadata }),
    'Pet Age at Collection': metadata.listing?.petAge ?? 0,
  });

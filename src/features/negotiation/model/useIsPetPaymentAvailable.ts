import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

type Options = {
  channel: Pick<ChannelSnapshot, 'data'>;
  marketplace: Pick<MarketplaceConfig, 'petPayments' | 'negotiation'>;
};

/** Whether what the conversation is about can be paid for in the app. */
export const useIsPetPaymentAvailable = ({ channel, marketplace }: Options): boolean => {
  const { type, category } = channel.data?.listing ?? {};
  const { acceptedListingTypes, acceptedSubcategories } = marketplace.negotiation;
  return (
    marketplace.petPayments.isEnabled &&
    Boolean(type && acceptedListingTypes.includes(type)) &&
    Boolean(category && acceptedSubcategories.includes(category))
  );
};

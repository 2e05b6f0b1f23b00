import { useContext } from 'react';
import { useNow } from '@/platform/useNow';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { UserStateContext } from '@/services/user/userContexts';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';
import { marketplace } from '@/sites';
import { getBuyerVasPremiumMessageTimeLeftMs } from './premiumMessaging';

type Listing = WithAttributes & Parameters<typeof getBuyerVasPremiumMessageTimeLeftMs>[0]['listing'];

export const useIsBuyerVasPremiumMessagingEnabled = () => {
  const isFlagOn = useFeatureFlag(FeatureFlags.BuyerVasPremiumMessaging);
  return marketplace.buyerVas.isEnabled && isFlagOn;
};

/** Whether only premium members may write to the seller yet. Sellers themselves never see that. */
export const useIsBuyerVasPremiumListing = (listing?: Listing | null) => {
  const isEnabled = useIsBuyerVasPremiumMessagingEnabled();
  // The state alone: a list draws many cards, and each would carry the account's mutations.
  const { user, isLoading } = useContext(UserStateContext);
  const isEarly = useNow(
    (currentTime) =>
      !!listing && getBuyerVasPremiumMessageTimeLeftMs({ listing, marketplace, currentTime }) > 0,
  );
  if (!listing || !isEarly || !isEnabled || isLoading || user?.soldListings) return false;
  const listingType = findListingAttribute(listing, Attribute.listingType)?.value;
  return !!listingType && marketplace.buyerVas.premiumMessagingListingTypes.includes(listingType);
};

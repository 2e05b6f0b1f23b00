/*
 * Joins the check that stands before a buyer's message with the way to the paywall. The two
 * returned functions don't call each other: the caller awaits the check and opens the modal if it
 * says true.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import {
  useIsBuyerVasPremiumListing,
  useIsBuyerVasPremiumMessagingEnabled,
} from '@/features/listing-tile/useIsBuyerVasPremiumListing';
import { ROOT_ROUTE } from '@/navigation/routes';
import { UserStateContext } from '@/services/user/userContexts';
import { BUYER_VAS_ROUTE, type PremiumListing } from './buyerVasRoutes';
import { useUserHasBuyerVasMembership } from './useUserHasBuyerVasMembership';

/** Whether a buyer has to become a member before they may write about this listing, and the page that says so. */
export const usePremiumFeatureModalOpener = (
  listing?: (PremiumListing & Parameters<typeof useIsBuyerVasPremiumListing>[0]) | null,
) => {
  const navigation = useNavigation();
  const isEnabled = useIsBuyerVasPremiumMessagingEnabled();
  const isPremiumListing = useIsBuyerVasPremiumListing(listing);
  const { user } = useContext(UserStateContext);
  const { checkUserHasBuyerVasMembership } = useUserHasBuyerVasMembership();
  // A truthy soldListings exempts the user. Without a user the gate stays active, and the
  // membership check answers false without a request, so the paywall is shown.
  const isGateActive = isEnabled && isPremiumListing && !user?.soldListings;
  return {
    // The order matters: an inactive gate answers without a query. A failed query counts as
    // membership, so it doesn't bring up the paywall.
    shouldShowPremiumFeatureModal: async () => isGateActive && !(await checkUserHasBuyerVasMembership()),
    openPremiumFeatureModal: () => {
      if (!listing) return;
      navigation.navigate(ROOT_ROUTE.BuyerVas, {
        screen: BUYER_VAS_ROUTE.PremiumFeature,
        params: { listing },
      });
    },
  };
};

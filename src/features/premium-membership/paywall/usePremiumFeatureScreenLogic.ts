/*
 * Feeds the paywall: takes the listing from the route, reports to analytics on mount that the
 * paywall was seen, keeps the time-left text current and supplies the button's action.
 */
import { useEffect, useEffectEvent } from 'react';
import { getBuyerVasPremiumMessageTimeLeftMs } from '@/features/listing-tile/premiumMessaging';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { useNow } from '@/platform/useNow';
import { amplitude } from '@/services/analytics/amplitude';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';
import { marketplace } from '@/sites';
import type { PremiumFeatureRouteParams } from '../buyerVasRoutes';
import { getBuyerVasPremiumMessageFormattedTimeLeft } from './getBuyerVasPremiumMessageFormattedTimeLeft';
import { useListingDetailsRedirectToWeb } from './useListingDetailsRedirectToWeb';

export const usePremiumFeatureScreenLogic = () => {
  const { listing } = useUnwrapParams<PremiumFeatureRouteParams>();
  const dismiss = useDismissModalScreen();
  const openListingOnWeb = useListingDetailsRedirectToWeb({ slug: listing?.slug });
  // An effect event reads the listing without making it a dependency, so changed params don't
  // report the paywall a second time.
  const reportSeen = useEffectEvent(() => {
    amplitude.premiumPaywallSeen(getTrackingAdvertProperties(listing));
  });
  useEffect(() => reportSeen(), []);

  // Without a listing the time is 0, which formats to an empty string and hides the label.
  const premiumMessagingTimeLeft = useNow((currentTime) =>
    getBuyerVasPremiumMessageFormattedTimeLeft(
      listing ? getBuyerVasPremiumMessageTimeLeftMs({ listing, marketplace, currentTime }) : 0,
    ),
  );
  return {
    premiumMessagingTimeLeft,
    // Dismisses before opening the web page, so that whoever comes back doesn't land on the
    // paywall again.
    ctaAction: () => {
      dismiss();
      openListingOnWeb();
    },
  };
};

import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { GTMEventType } from '@/services/analytics/GTMEventType';
import { useAnalytics } from '@/services/analytics/useAnalytics';
import { useAuth } from '@/services/session/useAuth';
import { UserStateContext } from '@/services/user/userContexts';
import { marketplace } from '@/sites';
import { PhoneRevealSource, phoneRevealedAmplitudeEvent } from './phone-numbers/phoneNumberEvents';
import type { ContactDetails } from './phone-numbers/phoneNumbers';
import { useUserContactDetails } from './phone-numbers/useUserContactDetails';
import { usePressByItself } from './usePressByItself';

type Options = {
  /** Whose numbers. */
  userId: string;
  listing?: Parameters<typeof phoneRevealedAmplitudeEvent>[0]['listing'];
  showIsPhoneOtpModal: () => void;
  /** Asks again by itself when this turns true. */
  isSetPhoneOtpSuccess: boolean;
  redirectToWelcomePage: () => void;
  /** Presses itself, once. */
  autoOpen?: boolean;
};

export const usePhoneNumberButton = ({
  userId,
  listing,
  showIsPhoneOtpModal,
  isSetPhoneOtpSuccess,
  redirectToWelcomePage,
  autoOpen = false,
}: Options) => {
  const { isAuthorized, isAuthorizing } = useAuth();
  const { user } = useContext(UserStateContext);
  const { track } = useAnalytics();
  const [userBreederContactDetails, setDetails] = useState<ContactDetails | null>(null);
  const [isPhoneNumberModalVisible, setIsVisible] = useState(false);
  const isMyOwnListing = userId === user?.id;

  const trackReveal = () => {
    if (listing?.id) {
      phoneRevealedAmplitudeEvent({ listing, source: PhoneRevealSource.ListingDetails });
      track(GTMEventType.CallListing, { adv_id: listing.id, user_id: userId });
    } else if (userId) {
      phoneRevealedAmplitudeEvent({ source: PhoneRevealSource.UserProfile });
      track(GTMEventType.CallDirect, { user_id: userId });
    }
  };

  const { onPhoneNumberRequest, loading } = useUserContactDetails({
    userId,
    listingId: listing?.id,
    petId: listing?.petId,
    marketplace,
    notification: useNotification(),
    onContactAttemptLimitError: showIsPhoneOtpModal,
    onSuccess: (details) => {
      setDetails(details);
      setIsVisible(true);
      trackReveal();
    },
  });

  const askAgain = useEffectEvent(onPhoneNumberRequest);
  useEffect(() => {
    if (isSetPhoneOtpSuccess) askAgain();
  }, [isSetPhoneOtpSuccess]);

  usePressByItself('showPhoneNumbersOnMount', autoOpen && isAuthorized, onPhoneNumberRequest);

  const closeModal = () => setIsVisible(false);
  return {
    handlePhonePress: isAuthorized || isAuthorizing ? onPhoneNumberRequest : redirectToWelcomePage,
    loading,
    mode: isMyOwnListing ? ('showPhoneNumber' as const) : ('call' as const),
    isMyOwnListing,
    isPhoneNumberModalVisible,
    userBreederContactDetails,
    closeModal,
  };
};

import { useNavigation } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { BUYER_APPLICATION_WIZARD_ROUTE } from '@/features/buyer-application/buyerApplicationWizardRoutes';
import { shouldShowBuyerApplicationWizard } from '@/features/buyer-application/shouldShowBuyerApplicationWizard';
import { usePremiumFeatureModalOpener } from '@/features/premium-membership/usePremiumFeatureModalOpener';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { ROOT_ROUTE } from '@/navigation/routes';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { logger } from '@/services/logger/logger';
import { useAuth } from '@/services/session/useAuth';
import { UserStateContext } from '@/services/user/userContexts';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { marketplace } from '@/sites';
import { useNegotiationOngoingModal } from '../negotiation-ongoing/useNegotiationOngoingModal';
import { useHandleMyOwnListingContactActions } from '../useHandleMyOwnListingContactActions';
import { useStreamChatChannelEnhancedOpener } from '../useStreamChatChannelEnhancedOpener';
import type { ContactListing } from './ContactListing';

type Options = {
  /** Who is to be written to. */
  userId?: string;
  user?: { id: string } | null;
  listing?: ContactListing;
  petId?: string;
  chatSource?: ChatOstrellSource;
  redirectToWelcomePage: () => void;
  showIsPhoneOtpModal: () => void;
  isSetPhoneOtpSuccess: boolean;
  /** What logs say of the button. */
  log: { ongoingNegotiation: string; emptyChannel: string; missing: LoggedError; failed: LoggedError };
};

type LoggedError = { name: string; message: string };

/** "listingId=1, petId=2", as logs say what a press was about. */
export const inPairs = (values: object) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${value}`)
    .join(', ');

/** From a press on a listing to the conversation, past all that may stand between. */
export const useStepsBeforeConversation = ({
  userId,
  user,
  listing,
  petId,
  chatSource,
  redirectToWelcomePage,
  showIsPhoneOtpModal,
  isSetPhoneOtpSuccess,
  log,
}: Options) => {
  const navigation = useNavigation();
  const { isAuthorized, isAuthorizing } = useAuth();
  const { user: me } = useContext(UserStateContext);
  const isPetContextModalEnabled = useFeatureFlag(FeatureFlags.PetContextModalEnabled);
  const isBuyerApplicationWizardEnabled = useFeatureFlag(FeatureFlags.BuyerApplicationWizard);
  const [isChecking, setIsChecking] = useState(false);
  const { setNegotiationOngoingModalData, ...negotiationModal } = useNegotiationOngoingModal();
  const { shouldShowPremiumFeatureModal, openPremiumFeatureModal } = usePremiumFeatureModalOpener(listing);
  const { handleMessageButtonClick } = useHandleMyOwnListingContactActions({
    notifications: useNotification(),
  });

  const { openChannel, loading } = useStreamChatChannelEnhancedOpener({
    showIsPhoneOtpModal,
    isSetPhoneOtpSuccess,
    listing,
    pet: petId ? { id: petId } : undefined,
    user,
    chatSource,
    onOngoingNegotiation: isPetContextModalEnabled
      ? (negotiation) => {
          logger.logInfo(log.ongoingNegotiation);
          setNegotiationOngoingModalData(negotiation);
        }
      : undefined,
    onEmptyChannel:
      listing && shouldShowBuyerApplicationWizard({ isBuyerApplicationWizardEnabled, listing, marketplace })
        ? ({ channelId }) => {
            logger.logInfo(log.emptyChannel);
            // Whoever has gone elsewhere isn't called back.
            if (!navigation.isFocused()) return;
            navigation.navigate(ROOT_ROUTE.BuyerApplicationWizard, {
              screen: BUYER_APPLICATION_WIZARD_ROUTE.BuyerApplicationWizardScreen,
              params: { listing, channelId },
            });
          }
        : undefined,
  });

  const isPremiumNeeded = () => {
    setIsChecking(true);
    return shouldShowPremiumFeatureModal().finally(() => setIsChecking(false));
  };

  /** What a press leads to in place of the conversation. */
  const findDetour = async () => {
    if (!isAuthorized && !isAuthorizing) return redirectToWelcomePage;
    if (userId && userId === me?.id) return handleMessageButtonClick;
    return (await isPremiumNeeded()) ? openPremiumFeatureModal : undefined;
  };

  const start = async () => {
    const takeDetour = await findDetour();
    if (!navigation.isFocused()) return;
    if (takeDetour) takeDetour();
    else if (listing ? listing.id : userId) await openChannel();
    else logger.recordError(new Error(log.missing.message), log.missing.name);
  };

  return {
    press: () =>
      start().catch((error) =>
        logger.recordError(new Error(`${log.failed.message}: ${error}`), log.failed.name),
      ),
    /** The automatic start needs to know who it is for. */
    isPersonKnown: isAuthorized && Boolean(me),
    loading: loading || isChecking,
    ...negotiationModal,
  };
};

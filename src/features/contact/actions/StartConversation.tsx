import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { NegotiationOngoingModal } from '../negotiation-ongoing/NegotiationOngoingModal';
import { usePressByItself } from '../usePressByItself';
import type { ContactListing } from './ContactListing';
import { inPairs, useStepsBeforeConversation } from './useStepsBeforeConversation';

type Props = {
  testID: string;
  title: string;
  icon: string;
  className?: string;
  userId?: string;
  user?: { id: string } | null;
  listing?: ContactListing;
  pet?: { id: string };
  chatSource?: ChatOstrellSource;
  isUserProfile?: boolean;
  redirectToWelcomePage: () => void;
  showIsPhoneOtpModal: () => void;
  isSetPhoneOtpSuccess: boolean;
  /** Presses itself, once. */
  autoOpen?: boolean;
};

/** The message button of a listing. */
export const StartConversation = ({
  testID,
  title,
  icon,
  className,
  userId,
  user,
  listing,
  pet,
  chatSource,
  isUserProfile = false,
  redirectToWelcomePage,
  showIsPhoneOtpModal,
  isSetPhoneOtpSuccess,
  autoOpen = false,
}: Props) => {
  const about = inPairs({ listingId: listing?.id, petId: pet?.id, userId });
  const start = useStepsBeforeConversation({
    userId,
    user,
    listing,
    petId: pet?.id,
    chatSource,
    redirectToWelcomePage,
    showIsPhoneOtpModal,
    isSetPhoneOtpSuccess,
    log: {
      ongoingNegotiation: `[StartConversation] setNegotiationOngoingModalData called with isPetContextModalEnabled=true. ${about}`,
      emptyChannel: `[StartConversation] onEmptyChannel called with isBuyerApplicationWizardEnabled=true. ${about}`,
      missing: {
        name: 'StartConversation_MissingIdentifiers',
        message: `Cannot open channel - missing identifiers. ${inPairs({
          hasListing: Boolean(listing),
          hasUserId: Boolean(userId),
          hasUser: Boolean(user),
          petId: pet?.id,
          chatSource,
          isUserProfile,
        })}`,
      },
      failed: {
        name: 'StartConversation_UnexpectedError',
        message: `Failed to open conversation. ${inPairs({ listingId: listing?.id, userId, petId: pet?.id, chatSource })}`,
      },
    },
  });

  usePressByItself('openChatOnMount', autoOpen && start.isPersonKnown, start.press);

  return (
    <>
      <Button
        size="large"
        testID={testID}
        className={className}
        disabled={start.loading}
        icon={({ color, size }) => <BaseIcon name={icon} style={{ color, fontSize: size }} />}
        onPress={start.press}
      >
        {title}
      </Button>
      {start.negotiationOngoingModalData && (
        <NegotiationOngoingModal
          modalData={start.negotiationOngoingModalData}
          onClose={start.onCloseNegotiationOngoingModal}
        />
      )}
    </>
  );
};

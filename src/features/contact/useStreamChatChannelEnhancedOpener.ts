import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { countPhoneProofs } from '@/features/phone-verification/phoneProofs';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { logger } from '@/services/logger/logger';
import { useUserFromToken } from '@/services/session/userFromToken';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { goToConversation } from './goToConversation';
import { chatMissingPetIdAmplitudeEvent } from './opener/openerEvents';
import { type ChannelHandlers, useStreamChatChannelOpener } from './opener/useStreamChatChannelOpener';

type Options = ChannelHandlers & {
  showIsPhoneOtpModal: () => void;
  /** Opens the conversation by itself when this turns true. */
  isSetPhoneOtpSuccess: boolean;
  listing?: { id: string };
  pet?: { id: string };
  user?: { id: string } | null;
  chatSource?: ChatOstrellSource;
};

/** Opens the conversation about a listing or with a user, after proof of a phone number if it takes one. */
export const useStreamChatChannelEnhancedOpener = ({
  showIsPhoneOtpModal,
  isSetPhoneOtpSuccess,
  listing,
  pet,
  user,
  chatSource,
  ...handlers
}: Options) => {
  const navigation = useNavigation();
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const isPhoneVerified = useUserFromToken()?.verifications?.phoneNumber ?? true;
  /** How many numbers had been proved when the server asked for one. */
  const proofsWhenRefused = useRef<number>(undefined);

  const show = (channelId: string) => {
    if (isPetListingSearchEnabled && listing?.id && !pet?.id) {
      chatMissingPetIdAmplitudeEvent({ listingId: listing.id, channelId, chatSource });
    }
    // Whoever has gone elsewhere isn't called back.
    if (!navigation.isFocused()) return;
    goToConversation(navigation, { channelId, chatSource });
  };

  const { openChannel, loading } = useStreamChatChannelOpener({
    ...handlers,
    user,
    notification: useNotification(),
    onSuccess: show,
    onError: (error) =>
      logger.recordError(error, 'StreamChatCannotOpenChannelFromMessage', {
        listingId: listing?.id,
        petId: pet?.id,
        userId: user?.id,
        chatSource,
      }),
    onContactAttemptLimitError: async () => {
      proofsWhenRefused.current = countPhoneProofs();
      showIsPhoneOtpModal();
      return false;
    },
  });
  const open = () => openChannel(listing?.id, pet?.id);

  const openAfterVerification = useEffectEvent(open);
  useEffect(() => {
    if (isSetPhoneOtpSuccess) openAfterVerification();
  }, [isSetPhoneOtpSuccess]);

  return {
    openChannel: async () => {
      if (!isPhoneVerified && proofsWhenRefused.current === countPhoneProofs()) showIsPhoneOtpModal();
      else await open();
    },
    loading,
  };
};

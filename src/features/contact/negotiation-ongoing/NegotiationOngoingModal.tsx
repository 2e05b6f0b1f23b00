/*
 * Shows the choice between keeping a reservation and cancelling it for another pet, and carries
 * out the answer. The content hook turns the reservation status into texts and buttons; the
 * withdrawal hook does the server work behind the cancel button. Either way out closes the modal
 * and records which choice was made.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { t } from '@/translations/i18n';
import { goToConversation } from '../goToConversation';
import { NegotiationOngoingAction, switchPuppyContextAmplitudeEvent } from './negotiationOngoingEvents';
import type { NegotiationOngoingModalData } from './useNegotiationOngoingModal';
import { useNegotiationOngoingModalContent } from './useNegotiationOngoingModalContent';
import { useNegotiationWithdrawAndSwitchPetContext } from './useNegotiationWithdrawAndSwitchPetContext';

type Props = { modalData: NegotiationOngoingModalData; onClose: () => void };

/** Asks a buyer who has reserved another pet of the litter what is to become of that. */
export const NegotiationOngoingModal = ({ modalData, onClose }: Props) => {
  const navigation = useNavigation();
  const { petReservationStatus, channelId, listingId, petId } = modalData;
  const { handleClick, disabledSubmit } = useNegotiationWithdrawAndSwitchPetContext({
    channelId,
    listingId,
    petId,
    notification: useNotification(),
    // The request takes time, and the user may have left the screen meanwhile. Navigation happens
    // only if it is still focused, but the modal closes and the event is sent regardless.
    onSuccess: (openedId) => {
      if (navigation.isFocused()) goToConversation(navigation, { channelId: openedId });
      onClose();
      switchPuppyContextAmplitudeEvent({ ...modalData, action: NegotiationOngoingAction.CancelReservation });
    },
  });
  // Serves the keep button, the close button and the modal's own close request. While a withdrawal
  // runs it does nothing, as otherwise a reservation being cancelled would be recorded as kept.
  const keepReservation = () => {
    if (disabledSubmit) return;
    onClose();
    switchPuppyContextAmplitudeEvent({ ...modalData, action: NegotiationOngoingAction.KeepReservation });
  };
  const content = useNegotiationOngoingModalContent({
    petReservationStatus,
    t,
    onCloseModal: keepReservation,
    onCancelReservation: handleClick,
  });
  // Has to stay below the hooks, since React needs the same hooks to run on each render.
  if (!content) return null;
  return (
    <BaseModal visible title={content.header} onRequestClose={keepReservation}>
      <View className="gap-300">
        <TextH6SemiBold>{content.title}</TextH6SemiBold>
        <TextPStandard>{content.description}</TextPStandard>
        {content.options.map(({ id, title, description, buttonText, action }) => (
          <View key={id} className="gap-200 rounded-[8px] border border-border-secondary p-300">
            {title ? <TextH6SemiBold>{title}</TextH6SemiBold> : null}
            <TextPStandard className="text-content-secondary">{description}</TextPStandard>
            <Button variant="secondary" disabled={disabledSubmit} onPress={action}>
              {buttonText}
            </Button>
          </View>
        ))}
      </View>
    </BaseModal>
  );
};

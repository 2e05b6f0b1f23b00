/*
 * Draws the button that leads a buyer to the withdraw-request modal screen. Pressing it withdraws
 * nothing by itself: it gathers the channel id, the reservation key, the number of pets and the
 * pet's name into route params and navigates with them.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { getReservationKey } from '../model/getReservationKey';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { WithdrawRequestRouteParams } from '../negotiationParams';

type Props = Pick<NegotiationViewModel, 'channel' | 'listing' | 'negotiation' | 'pet' | 'pets'>;

export const StreamChatNegotiationWithdrawRequestButton = ({
  channel,
  listing,
  negotiation,
  pet,
  pets,
}: Props) => {
  const navigation = useNavigation();
  const open = () => {
    // Without a channel id the press does nothing, so the modal is never opened from here without
    // one. The button doesn't look disabled then, as that follows negotiation.isDisabled alone.
    if (!channel.channelId) return;
    const params: WithdrawRequestRouteParams = {
      channelId: channel.channelId,
      reservation: getReservationKey({ negotiation, pets }),
      numberOfPets: pets.length,
      petName: pet.name,
      metadata: { channel, listing, pet },
    };
    navigation.navigate(STREAM_CHAT_ROUTE.NegotiationWithdrawRequestModalScreen, params);
  };
  return (
    <View testID="chat-negotiation-withdraw-button" className="flex-1">
      <Button
        variant="ghost-primary"
        className="px-100"
        testID="chat-negotiation-withdraw-request-button"
        disabled={negotiation.isDisabled}
        onPress={open}
      >
        {t('negotiation:shared.actions.withdrawRequest.buttonText')}
      </Button>
    </View>
  );
};

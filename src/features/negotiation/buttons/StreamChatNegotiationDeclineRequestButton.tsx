import { useNavigation } from '@react-navigation/native';
import { Button } from '@/mobile-ui-library/button/Button';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { getReservationKey } from '../model/getReservationKey';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { DeclineRequestRouteParams } from '../negotiationParams';

type Props = Pick<NegotiationViewModel, 'channel' | 'negotiation' | 'pets'> & {
  showBenefitsForSeller?: boolean;
};

export const StreamChatNegotiationDeclineRequestButton = ({
  channel,
  negotiation,
  pets,
  showBenefitsForSeller = false,
}: Props) => {
  const navigation = useNavigation();
  const open = () => {
    const params: DeclineRequestRouteParams = {
      channelId: channel.channelId,
      reservation: getReservationKey({ negotiation, pets }),
      numberOfPets: pets.length,
      showBenefitsForSeller,
    };
    navigation.navigate(STREAM_CHAT_ROUTE.NegotiationSellerDeclineRequestModal, params);
  };
  return (
    <Button
      variant="ghost-danger"
      className="flex-1 border-0 px-100"
      testID="chat-negotiation-decline-request-button"
      disabled={negotiation.isDisabled}
      onPress={open}
    >
      {t('negotiation:shared.actions.declineRequest.buttonText')}
    </Button>
  );
};

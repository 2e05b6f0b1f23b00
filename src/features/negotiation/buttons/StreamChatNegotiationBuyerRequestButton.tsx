import { useNavigation } from '@react-navigation/native';
import { Button } from '@/mobile-ui-library/button/Button';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { getReservationKey } from '../model/getReservationKey';
import type { NegotiationViewModel } from '../model/useNegotiation';
import type { BuyerRequestRouteParams } from '../negotiationParams';
import { CurrencyButtonIcon } from './CurrencyButtonIcon';

type Props = Pick<NegotiationViewModel, 'channel' | 'listing' | 'negotiation' | 'pet' | 'pets'>;

export const StreamChatNegotiationBuyerRequestButton = ({
  channel,
  listing,
  negotiation,
  pet,
  pets,
}: Props) => {
  const navigation = useNavigation();
  const params: BuyerRequestRouteParams = {
    channelId: channel.channelId,
    reservation: getReservationKey({ negotiation, pets }),
    numberOfPets: pets.length,
    metadata: { channel, listing, pet },
  };
  return (
    <Button
      variant="payments"
      className="flex-1"
      testID="chat-negotiation-request-payment-button"
      disabled={negotiation.isDisabled}
      icon={(props) => <CurrencyButtonIcon {...props} />}
      onPress={() => navigation.navigate(STREAM_CHAT_ROUTE.NegotiationBuyerRequestModalScreen, params)}
    >
      {t('negotiation:shared.actions.requestPayment.buttonText')}
    </Button>
  );
};

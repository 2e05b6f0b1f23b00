import { useNavigation } from '@react-navigation/native';
import { Button } from '@/mobile-ui-library/button/Button';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { getReservationKey } from '../model/getReservationKey';
import type { InviteToReserveNonKycRouteParams } from '../negotiationParams';
import { CurrencyButtonIcon } from './CurrencyButtonIcon';
import { type AcceptPaymentSubject, getAcceptPaymentParams } from './getAcceptPaymentParams';

export const StreamChatNegotiationInviteToReserveButton = (subject: AcceptPaymentSubject) => {
  const { channel, listing, negotiation, pets } = subject;
  const navigation = useNavigation();
  const open = () => {
    if (listing.isSellerVerified) {
      navigation.navigate(
        STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen,
        getAcceptPaymentParams(subject, NegotiationInitiatedBy.Seller),
      );
      return;
    }
    const params: InviteToReserveNonKycRouteParams = {
      channelId: channel.channelId ?? '',
      reservation: getReservationKey({ negotiation, pets }),
      isSellerKycConfirmed: false,
    };
    navigation.navigate(STREAM_CHAT_ROUTE.ChatNegotiationInviteToReserveNonKycModalScreen, params);
  };
  return (
    <Button
      variant="payments"
      className="flex-1"
      testID="chat-negotiation-request-payment-button"
      disabled={negotiation.isDisabled}
      icon={(props) => <CurrencyButtonIcon {...props} />}
      onPress={open}
    >
      {t('negotiation:shared.actions.inviteToReserve.buttonText')}
    </Button>
  );
};

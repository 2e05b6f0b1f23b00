import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { paymentSteps } from '@/features/payments/paymentSteps';
import { Button } from '@/mobile-ui-library/button/Button';
import { ROOT_ROUTE } from '@/navigation/routes';
import { amplitude } from '@/services/analytics/amplitude';
import { NegotiationStatus, PetPaymentStatus } from '@/shared-common/schema.generated';
import type { NegotiationViewModel } from '../model/useNegotiation';
import { CurrencyButtonIcon } from './CurrencyButtonIcon';

type Props = Pick<NegotiationViewModel, 'negotiation'> & {
  text: string;
  mainContainer?: StyleProp<ViewStyle>;
  testId?: string;
  showIcon?: boolean;
};

export const StreamChatNegotiationPayNowButton = ({
  negotiation,
  text,
  mainContainer,
  testId = 'chat-negotiation-pay-now-link',
  showIcon = false,
}: Props) => {
  const navigation = useNavigation();
  const { status, metadata } = negotiation.details ?? {};
  const { petPaymentId, petPaymentStatus } = metadata ?? {};
  if (!petPaymentId) return null;

  const open = () => {
    const isOnlyBalanceDue = petPaymentStatus === PetPaymentStatus.DepositFirstBalancePaymentPending;
    // The payment may be in another state by then: its deposit is handed on to the seller.
    const isBalanceDue = isOnlyBalanceDue || status === NegotiationStatus.DepositPaymentConfirmed;
    if (!isOnlyBalanceDue) amplitude.petPaymentStarted();
    const params = { petPaymentId, isBalanceDue };
    navigation.navigate(
      ROOT_ROUTE.Payments,
      isOnlyBalanceDue ? paymentSteps.pay(params) : paymentSteps.readTerms(params),
    );
  };
  return (
    <Button
      variant="payments"
      style={mainContainer}
      testID={testId}
      disabled={negotiation.isDisabled}
      icon={showIcon ? (props) => <CurrencyButtonIcon {...props} /> : undefined}
      onPress={open}
    >
      {text}
    </Button>
  );
};

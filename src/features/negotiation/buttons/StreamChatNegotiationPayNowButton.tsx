import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { paymentSteps } from '@/features/payments/paymentSteps';
import { Button } from '@/mobile-ui-library/button/Button';
import { ROOT_ROUTE } from '@/navigation/routes';
import { amplitude } from '@/services/analytics/amplitude';
import { PetPaymentStatus } from '@/shared-common/schema.generated';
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
  const { petPaymentId, petPaymentStatus } = negotiation.details?.metadata ?? {};
  if (!petPaymentId) return null;

  const open = () => {
    const isBalanceDue = petPaymentStatus === PetPaymentStatus.DepositFirstBalancePaymentPending;
    if (!isBalanceDue) amplitude.petPaymentStarted();
    navigation.navigate(ROOT_ROUTE.Payments, paymentSteps.begin({ petPaymentId, isBalanceDue }));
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

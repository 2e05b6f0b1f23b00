import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  KycStartedSource,
  type KycVerificationRouteParams,
  PAYMENTS_ROUTE,
} from '@/features/payments/paymentsRoutes';
import { Button } from '@/mobile-ui-library/button/Button';
import { ROOT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';

type Props = {
  channelId?: string;
  isDisabled: boolean;
  translationKey?: string;
  customStyles?: StyleProp<ViewStyle>;
};

export const StreamChatNegotiationCompleteVerificationButton = ({
  channelId,
  isDisabled,
  translationKey = '',
  customStyles,
}: Props) => {
  const navigation = useNavigation();
  const params: KycVerificationRouteParams = { channelId, source: KycStartedSource.PaymentRequestReceived };
  return (
    <Button
      variant="secondary"
      testID="chat-negotiation-complete-verification-button"
      style={customStyles}
      disabled={isDisabled}
      onPress={() =>
        navigation.navigate(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.KycVerification, params })
      }
    >
      {t(translationKey)}
    </Button>
  );
};

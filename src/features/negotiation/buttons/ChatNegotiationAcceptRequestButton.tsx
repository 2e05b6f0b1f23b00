import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { NegotiationInitiatedBy } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { type AcceptPaymentSubject, getAcceptPaymentParams } from './getAcceptPaymentParams';

type Props = AcceptPaymentSubject & {
  translationKey?: string;
  mainContainer?: StyleProp<ViewStyle>;
  testId?: string;
};

export const ChatNegotiationAcceptRequestButton = ({
  translationKey = 'negotiation:acceptPayment.regularButtonText',
  mainContainer,
  testId,
  ...subject
}: Props) => {
  const navigation = useNavigation();
  return (
    <Button
      variant="payments"
      className="flex-1"
      style={mainContainer}
      testID={testId}
      disabled={subject.negotiation.isDisabled}
      onPress={() =>
        navigation.navigate(
          STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen,
          getAcceptPaymentParams(subject, NegotiationInitiatedBy.Buyer),
        )
      }
    >
      {t(translationKey)}
    </Button>
  );
};

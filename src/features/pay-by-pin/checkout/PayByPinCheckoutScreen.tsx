import { ScrollView, View } from 'react-native';
import { AmountDetailsV2 } from '@/features/payments/AmountDetailsV2';
import { PaymentOptionPicker } from '@/features/payments/PaymentOptionPicker';
import { ScreenFooter } from '@/features/payments/ScreenFooter';
import { Button } from '@/mobile-ui-library/button/Button';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { usePayByPinHeader } from '../usePayByPinHeader';
import { usePayByPinCheckoutScreenLogic } from './usePayByPinCheckoutScreenLogic';

type Logic = ReturnType<typeof usePayByPinCheckoutScreenLogic>;

/** One button, which keeps its place whatever happens. */
const MainButton = ({ state, handlePayNow, handleRetry }: Logic) => {
  switch (state.name) {
    case 'fetch-intent-failed':
      return (
        <Button size="large" variant="secondary" testID="retry-button" onPress={handleRetry}>
          {t('common:tryAgain')}
        </Button>
      );
    case 'payment-failed':
      return (
        <Button size="large" testID="retry-payment-button" onPress={handlePayNow}>
          {t('common:tryAgain')}
        </Button>
      );
    case 'fetching-intent':
      return <View className="h-[48px]" />;
    default:
      return (
        <Button
          size="large"
          testID="pay-now-button"
          loading={state.name === 'payment-in-progress'}
          onPress={handlePayNow}
        >
          {t('payByPin:checkout.payNow')}
        </Button>
      );
  }
};

const Checkout = (logic: Logic) => {
  const { state, paymentDetails, onSelectPaymentType, handleDismissModal } = logic;
  usePayByPinHeader('payByPin:checkout.headerTitle', { onClose: handleDismissModal });
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView contentContainerClassName="grow gap-300 p-300">
        {state.name === 'fetching-intent' && (
          <View className="grow items-center justify-center">
            <Spinner size="large" colorClassName="accent-brand" />
          </View>
        )}
        {state.paymentDropdownPaymentType && paymentDetails && (
          <View className="rounded-[8px] bg-surface-primary p-300">
            <PaymentOptionPicker
              paymentType={state.paymentDropdownPaymentType}
              onSelectPaymentType={onSelectPaymentType}
            />
          </View>
        )}
        {paymentDetails && <AmountDetailsV2 details={paymentDetails} />}
      </ScrollView>
      <ScreenFooter>
        {state.error ? (
          <TextPStandard role="alert" className="text-center text-error-dark">
            {state.error}
          </TextPStandard>
        ) : null}
        <MainButton {...logic} />
      </ScreenFooter>
    </View>
  );
};

/** What it costs, and the way to pay it. */
export const PayByPinCheckoutScreen = withLogic(usePayByPinCheckoutScreenLogic, Checkout);

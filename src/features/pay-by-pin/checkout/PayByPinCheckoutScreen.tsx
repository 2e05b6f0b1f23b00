/*
 * Draws the checkout: the bill with the choice of payment type, an error if there is one, and the
 * main button. All state and handlers come from usePayByPinCheckoutScreenLogic, which withLogic
 * joins to the view, so nothing is decided here but what to show for each state.
 */
import { ScrollView, View } from 'react-native';
import { CheckoutBill } from '@/features/payments/CheckoutBill';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { usePayByPinHeader } from '../usePayByPinHeader';
import { usePayByPinCheckoutScreenLogic } from './usePayByPinCheckoutScreenLogic';

type Logic = ReturnType<typeof usePayByPinCheckoutScreenLogic>;

/** One button, which keeps its place whatever happens. */
const MainButton = ({ state, handlePayNow, handleRetry }: Logic) => {
  switch (state.name) {
    // Both labels lead to handleRetry, so the handler itself has to tell going back from trying
    // again by the same state.
    case 'fetch-intent-failed':
      return (
        <Button size="large" variant="secondary" testID="retry-button" onPress={handleRetry}>
          {t(state.isOver ? 'common:goBack' : 'common:tryAgain')}
        </Button>
      );
    // Trying again here repeats the payment through handlePayNow, unlike the case above.
    case 'payment-failed':
      return (
        <Button size="large" testID="retry-payment-button" onPress={handlePayNow}>
          {t('common:tryAgain')}
        </Button>
      );
    default:
      // Until the payment details arrive, an empty block of 48 holds the button's place. Once they
      // are there the button shows, and it keeps loading in every state but 'ready-to-pay'.
      return state.paymentDetails ? (
        <Button
          size="large"
          testID="pay-now-button"
          loading={state.name !== 'ready-to-pay'}
          onPress={handlePayNow}
        >
          {t('payByPin:checkout.payNow')}
        </Button>
      ) : (
        <View className="h-[48px]" />
      );
  }
};

const Checkout = (logic: Logic) => {
  const { state, onSelectPaymentType, handleDismissModal } = logic;
  usePayByPinHeader('payByPin:checkout.headerTitle', { onClose: handleDismissModal });
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView contentContainerClassName="grow gap-300 p-300">
        <CheckoutBill state={state} onSelectPaymentType={onSelectPaymentType} />
      </ScrollView>
      <ButtonBar isStacked>
        {state.error ? <AlertText className="text-center text-error-dark" text={state.error} /> : null}
        <MainButton {...logic} />
      </ButtonBar>
    </View>
  );
};

/** What it costs, and the way to pay it. */
export const PayByPinCheckoutScreen = withLogic(usePayByPinCheckoutScreenLogic, Checkout);

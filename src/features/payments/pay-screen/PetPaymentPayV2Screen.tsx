import { ScrollView, View } from 'react-native';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { CheckoutBill } from '../CheckoutBill';
import { usePetPaymentPayV2ScreenLogic } from './usePetPaymentPayV2ScreenLogic';

type Logic = ReturnType<typeof usePetPaymentPayV2ScreenLogic>;

const PayFooter = ({ state, action }: Pick<Logic, 'state' | 'action'>) => {
  const { name, paymentDetails, error, isOver } = state;
  if (name === 'fetch-intent-failed' || name === 'payment-failed') {
    return (
      <ButtonBar isStacked>
        <AlertText className="text-center text-error-dark" text={error} />
        <Button variant="secondary" size="large" onPress={action}>
          {t(isOver ? 'petPayment:successPage.backBtn' : 'common:tryAgain')}
        </Button>
      </ButtonBar>
    );
  }
  if (!paymentDetails) return null;
  return (
    <ButtonBar isStacked>
      <Button
        size="large"
        testID="complete-payment-button"
        loading={name !== 'ready-to-pay'}
        onPress={action}
      >
        {t('petPayment:checkout.pay', { amount: paymentDetails.total.amount })}
      </Button>
    </ButtonBar>
  );
};

const PayView = ({ state, action, onSelectPaymentType }: Logic) => {
  useNavigationOptions({ backButton: 'regular' });
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView contentContainerClassName="grow gap-300 px-300 py-350">
        <TextH2PalmBig role="heading">{t('petPayment:checkout.paymentTitle')}</TextH2PalmBig>
        <CheckoutBill state={state} onSelectPaymentType={onSelectPaymentType} />
      </ScrollView>
      <PayFooter state={state} action={action} />
    </View>
  );
};

export const PetPaymentPayV2Screen = withLogic(usePetPaymentPayV2ScreenLogic, PayView);

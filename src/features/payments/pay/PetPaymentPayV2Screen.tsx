import { ScrollView, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { AmountDetailsV2 } from '../AmountDetailsV2';
import { PaymentOptionPicker } from '../PaymentOptionPicker';
import { ScreenFooter } from '../ScreenFooter';
import { usePetPaymentPayV2ScreenLogic } from './usePetPaymentPayV2ScreenLogic';

type Logic = ReturnType<typeof usePetPaymentPayV2ScreenLogic>;

const PayFooter = ({ state, action }: Pick<Logic, 'state' | 'action'>) => {
  const { name, paymentDetails, error } = state;
  if (name === 'fetch-intent-failed' || name === 'payment-failed') {
    return (
      <ScreenFooter>
        <TextPStandard role="alert" className="text-center text-error-dark">
          {error}
        </TextPStandard>
        <Button variant="secondary" size="large" onPress={action}>
          {t('common:tryAgain')}
        </Button>
      </ScreenFooter>
    );
  }
  if (!paymentDetails) return null;
  return (
    <ScreenFooter>
      <Button
        size="large"
        testID="complete-payment-button"
        loading={name !== 'ready-to-pay'}
        onPress={action}
      >
        {t('petPayment:checkout.pay', { amount: paymentDetails.total.amount })}
      </Button>
    </ScreenFooter>
  );
};

const PayView = ({ state, action, onSelectPaymentType }: Logic) => {
  useNavigationOptions({ backButton: 'regular' });
  const { name, paymentDetails, paymentDropdownPaymentType } = state;
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView contentContainerClassName="gap-300 px-300 py-350">
        <TextH2PalmBig role="heading">{t('petPayment:checkout.paymentTitle')}</TextH2PalmBig>
        {name === 'fetching-intent' && !paymentDetails && (
          <View className="items-center py-500">
            <Spinner size="large" />
          </View>
        )}
        {paymentDetails && paymentDropdownPaymentType && (
          <View className="rounded-[8px] bg-surface-primary p-300">
            <PaymentOptionPicker
              paymentType={paymentDropdownPaymentType}
              onSelectPaymentType={onSelectPaymentType}
            />
          </View>
        )}
        {paymentDetails && <AmountDetailsV2 details={paymentDetails} />}
      </ScrollView>
      <PayFooter state={state} action={action} />
    </View>
  );
};

export const PetPaymentPayV2Screen = withLogic(usePetPaymentPayV2ScreenLogic, PayView);

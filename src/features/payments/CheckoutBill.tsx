import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { AmountDetailsV2 } from './AmountDetailsV2';
import { PaymentOptionPicker } from './PaymentOptionPicker';
import type { useCheckout } from './useCheckout';

type Props = Pick<ReturnType<typeof useCheckout>, 'state' | 'onSelectPaymentType'>;

/** What is to be paid, and the choice of how. */
export const CheckoutBill = ({ state, onSelectPaymentType }: Props) => {
  const { name, paymentDetails, paymentDropdownPaymentType } = state;
  if (!paymentDetails) {
    return name === 'fetching-intent' ? (
      <View className="grow items-center justify-center py-500">
        <Spinner size="large" />
      </View>
    ) : null;
  }
  return (
    <>
      {paymentDropdownPaymentType && (
        <View className="rounded-[8px] bg-surface-primary p-300">
          <PaymentOptionPicker
            paymentType={paymentDropdownPaymentType}
            onSelectPaymentType={onSelectPaymentType}
          />
        </View>
      )}
      <AmountDetailsV2 details={paymentDetails} />
    </>
  );
};

import { useIsInSight } from '@/navigation/useIsInSight';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import type { Bill } from './Till';

type Options<TBill extends Bill> = {
  state: PetPaymentPayV2State;
  attempt?: TBill;
  fetchPaymentIntent: (start: PetPaymentPayV2State) => Promise<TBill | undefined>;
  initiatePayment: (bill: TBill) => Promise<void>;
};

const amountOf = ({ paymentDetails }: Bill) => paymentDetails?.total.amount;

/** Who tries a payment again needn't press "Pay" once more, unless by now another sum is due. */
export const useProceedToPaymentOnRetry = <TBill extends Bill>({
  state,
  attempt,
  fetchPaymentIntent,
  initiatePayment,
}: Options<TBill>) => {
  const isInSight = useIsInSight();
  return async () => {
    const bill = await fetchPaymentIntent(state);
    const isSameSum = bill && attempt && amountOf(bill) === amountOf(attempt);
    if (isSameSum && isInSight()) await initiatePayment(bill);
  };
};

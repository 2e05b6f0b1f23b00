import { openBills } from './openBills';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import { payWithSheet } from './payWithSheet';
import type { Bill, Till } from './Till';

type Options<TBill extends Bill> = {
  till: Till<TBill>;
  setState: (state: PetPaymentPayV2State) => void;
  finish: (paid: TBill) => void;
};

/** Opens the payment sheet for a bill. */
export const useInitiatePayment =
  <TBill extends Bill>({ till, setState, finish }: Options<TBill>) =>
  async (bill: TBill) => {
    const { paymentDetails, paymentDropdownPaymentType } = bill;
    setState({ name: 'payment-in-progress', paymentDetails, paymentDropdownPaymentType });
    await openBills.keep(till.subject, bill);
    const failure = await payWithSheet(bill, till);
    if (!failure) return finish(bill);
    setState({ name: 'payment-failed', paymentDetails, paymentDropdownPaymentType, ...failure });
  };

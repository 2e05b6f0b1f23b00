import { useState } from 'react';
import { openBills } from './openBills';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import { payWithSheet } from './payWithSheet';
import type { Attempt, Bill, Till } from './Till';

type Options<TBill extends Bill> = {
  till: Till<TBill>;
  setState: (state: PetPaymentPayV2State) => void;
  finish: (paid: TBill) => void;
};

/** Opens the payment sheet that stands ready for a bill, and remembers an attempt that came to nothing. */
export const useInitiatePayment = <TBill extends Bill>({ till, setState, finish }: Options<TBill>) => {
  const [attempt, setAttempt] = useState<Attempt<TBill>>();

  const initiatePayment = async (bill: TBill) => {
    const { paymentDetails, paymentDropdownPaymentType } = bill;
    setState({ name: 'payment-in-progress', paymentDetails, paymentDropdownPaymentType });
    await openBills.keep(till.subject, bill);
    const { error, isClosed = false } = await payWithSheet(bill, till);
    if (error === undefined) return finish(bill);
    setAttempt({ bill, isClosed });
    setState({ name: 'payment-failed', paymentDetails, paymentDropdownPaymentType, error });
  };

  return { initiatePayment, attempt };
};

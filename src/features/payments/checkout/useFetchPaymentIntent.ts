import { useState } from 'react';
import { useIsInSight } from '@/navigation/useIsInSight';
import { getFailureText } from '@/services/graphql/getFailureText';
import { getTranslationKeyFromError } from '@/services/graphql/getTranslationKeyFromError';
import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { fetchBill } from './fetchBill';
import { isPaid } from './isPaid';
import { openBills } from './openBills';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import type { Bill, Till } from './Till';

export const ALREADY_PAID = 'server:petPaymentIntent.completedPaymentExists';

type Options<TBill extends Bill> = {
  till: Till<TBill>;
  setState: (state: PetPaymentPayV2State) => void;
  finish: (paid: TBill) => void;
};

/** Each call asks for a new payment intent, but never beside one that was paid after all, or may have been. */
export const useFetchPaymentIntent = <TBill extends Bill>({ till, setState, finish }: Options<TBill>) => {
  const isInSight = useIsInSight();
  const [petPaymentIntentResult, setPetPaymentIntentResult] = useState<TBill>();

  const fetchPaymentIntent = async (start: PetPaymentPayV2State): Promise<TBill | undefined> => {
    const fail = (error: string, isOver = false) => {
      setState({ ...start, name: 'fetch-intent-failed', error, isOver });
      return undefined;
    };
    const refuse = () => fail(t(ALREADY_PAID), true);
    setState({ ...start, name: 'fetching-intent', error: undefined });
    const last = await openBills.find(till.subject);
    const isLastPaid = last ? await isPaid(last.bill, till) : false;
    if (isLastPaid === undefined) return fail(t('common:connectionLost'));
    if (last && isLastPaid && !last.isKnownToShop) {
      if (last.isSettled) return refuse();
      // The bills of one subject come from one till.
      finish(last.bill as TBill);
      return undefined;
    }

    const { bill, failure } = await fetchBill(till, start.paymentDropdownPaymentType);
    if (bill) {
      setPetPaymentIntentResult(bill);
      const { paymentDetails, paymentDropdownPaymentType } = bill;
      setState({ name: 'ready-to-pay', paymentDetails, paymentDropdownPaymentType });
      return bill;
    }
    const reason = getTranslationKeyFromError(failure);
    // It is gone to this very buyer.
    const isOwnPet = isLastPaid && reason === 'payByPin:petNotAvailable';
    if (!failure || isOwnPet) return refuse();
    if (isInSight() && till.leaveFor?.(reason)) return undefined;
    const isOver = reason !== undefined && till.endings.includes(serverErrorKey(reason));
    return fail(getFailureText(failure, 'common:unknownErrorMobile'), isOver);
  };

  return { fetchPaymentIntent, petPaymentIntentResult };
};

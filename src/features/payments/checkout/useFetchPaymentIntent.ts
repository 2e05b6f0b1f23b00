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
    setState({ ...start, name: 'fetching-intent', error: undefined });
    // The bills of one subject come from one till.
    const last = (await openBills.find(till.subject)) as TBill | undefined;
    if (last) {
      const isLastPaid = await isPaid(last, till);
      if (isLastPaid) finish(last);
      if (isLastPaid === undefined) fail(t('common:connectionLost'));
      if (isLastPaid !== false) return undefined;
    }

    const { bill, failure } = await fetchBill(till, start.paymentDropdownPaymentType);
    if (bill) {
      setPetPaymentIntentResult(bill);
      const { paymentDetails, paymentDropdownPaymentType } = bill;
      setState({ name: 'ready-to-pay', paymentDetails, paymentDropdownPaymentType });
      return bill;
    }
    if (!failure) return fail(t('server:petPaymentIntent.completedPaymentExists'), true);
    const reason = getTranslationKeyFromError(failure);
    if (isInSight() && till.leaveFor?.(reason)) return undefined;
    const isOver = reason !== undefined && till.endings.includes(serverErrorKey(reason));
    return fail(getFailureText(failure, 'common:unknownErrorMobile'), isOver);
  };

  return { fetchPaymentIntent, petPaymentIntentResult };
};

import { useState } from 'react';
import { useIsInSight } from '@/navigation/useIsInSight';
import { getFailureText } from '@/services/graphql/getFailureText';
import { getTranslationKeyFromError } from '@/services/graphql/getTranslationKeyFromError';
import { t } from '@/translations/i18n';
import { serverErrorKey } from '@/translations/serverErrorKey';
import { fetchBill } from './fetchBill';
import { judgeLastBill } from './judgeLastBill';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import type { Bill, Till } from './Till';

export const ALREADY_PAID = 'server:petPaymentIntent.completedPaymentExists';

type Options<TBill extends Bill> = {
  till: Till<TBill>;
  setState: (state: PetPaymentPayV2State) => void;
  finish: (paid: TBill) => void;
};

/** Offers the last payment intent until it is paid or over, and only then asks for a new one. */
export const useFetchPaymentIntent = <TBill extends Bill>({ till, setState, finish }: Options<TBill>) => {
  const isInSight = useIsInSight();
  const [petPaymentIntentResult, setPetPaymentIntentResult] = useState<TBill>();

  const fetchPaymentIntent = async (start: PetPaymentPayV2State): Promise<TBill | undefined> => {
    const fail = (error: string, isOver = false) => {
      setState({ ...start, name: 'fetch-intent-failed', error, isOver });
      return undefined;
    };
    const refuse = () => fail(t(ALREADY_PAID), true);
    const offer = (bill: TBill, isBegun = false) => {
      setPetPaymentIntentResult(bill);
      const { paymentDetails, paymentDropdownPaymentType } = bill;
      setState({ name: 'ready-to-pay', paymentDetails, paymentDropdownPaymentType, isBegun });
      return bill;
    };

    const chosen = start.paymentDropdownPaymentType;
    setState({ ...start, name: 'fetching-intent', error: undefined });
    const last = await judgeLastBill(till, { chosen, shown: petPaymentIntentResult });
    if (last.name === 'unreachable') return fail(t('common:connectionLost'));
    if (last.name === 'told') return refuse();
    if (last.name === 'open') return offer(last.bill, last.isBegun);
    if (last.name === 'paid') {
      finish(last.bill);
      return undefined;
    }
    const { bill, failure } = await fetchBill(till, chosen, petPaymentIntentResult);
    if (bill) return offer(bill);
    const reason = getTranslationKeyFromError(failure);
    // It is gone to this very buyer.
    const isOwnPet = last.name === 'known-to-shop' && reason === 'payByPin:petNotAvailable';
    if (!failure || isOwnPet) return refuse();
    if (isInSight() && till.leaveFor?.(reason)) return undefined;
    const isOver = reason !== undefined && till.endings.includes(serverErrorKey(reason));
    return fail(getFailureText(failure, 'common:unknownErrorMobile'), isOver);
  };

  return { fetchPaymentIntent, petPaymentIntentResult };
};

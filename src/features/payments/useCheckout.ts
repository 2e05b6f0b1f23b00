import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useIsInSight } from '@/navigation/useIsInSight';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { openBills } from './checkout/openBills';
import type { PetPaymentPayV2State } from './checkout/PetPaymentPayV2State';
import type { Bill, Till } from './checkout/Till';
import { useFetchPaymentIntent } from './checkout/useFetchPaymentIntent';
import { useInitiatePayment } from './checkout/useInitiatePayment';
import { useProceedToPaymentOnRetry } from './checkout/useProceedToPaymentOnRetry';

/** From the bill to the paid pet, for both ways to pay. */
export const useCheckout = <TBill extends Bill>(till: Till<TBill>) => {
  const isInSight = useIsInSight();
  const dismiss = useDismissModalScreen();
  const [state, setState] = useState<PetPaymentPayV2State>({ name: 'fetching-intent' });
  const run = useOneAtATime();

  const finish = (paid: TBill) => {
    if (isInSight()) {
      openBills.close(till.subject);
      return till.showSuccess(paid);
    }
    // Whoever comes back and presses once more is led on without paying again.
    const { paymentDetails, paymentDropdownPaymentType } = paid;
    setState({ name: 'ready-to-pay', paymentDetails, paymentDropdownPaymentType });
  };
  const { initiatePayment, attempt } = useInitiatePayment({ till, setState, finish });
  const { fetchPaymentIntent, petPaymentIntentResult } = useFetchPaymentIntent({
    till,
    setState,
    finish,
  });
  const retry = useProceedToPaymentOnRetry({ state, attempt, fetchPaymentIntent, initiatePayment });

  const begin = useEffectEvent(() => {
    run(() => fetchPaymentIntent(state));
  });
  useEffect(() => begin(), []);

  const hasFailed = state.name === 'fetch-intent-failed' || state.name === 'payment-failed';
  const isReady = state.name === 'ready-to-pay' && petPaymentIntentResult !== undefined;
  const pay = isReady ? () => run(() => initiatePayment(petPaymentIntentResult)) : undefined;
  const tryAgain = hasFailed ? () => run(retry) : undefined;
  const canChoose = (isReady || hasFailed) && !state.isOver && state.paymentDropdownPaymentType;
  const selectPaymentType = (paymentDropdownPaymentType: PetPaymentPaymentType) => {
    if (paymentDropdownPaymentType === state.paymentDropdownPaymentType) return;
    run(() => fetchPaymentIntent({ name: 'payment-type-changed', paymentDropdownPaymentType }));
  };

  return {
    state,
    /** What the one button does. */
    action: state.isOver ? dismiss : (pay ?? tryAgain),
    onSelectPaymentType: canChoose ? selectPaymentType : undefined,
    dismiss,
  };
};

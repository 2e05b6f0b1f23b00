import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';
import { useFetchPaymentIntent } from './useFetchPaymentIntent';
import { useInitiatePayment } from './useInitiatePayment';
import { useProceedToPaymentOnRetry } from './useProceedToPaymentOnRetry';

export const usePetPaymentPayV2ScreenLogic = () => {
  const [state, setState] = useState<PetPaymentPayV2State>({ name: 'fetching-intent' });
  const { fetchPaymentIntent, petPaymentIntentResult } = useFetchPaymentIntent(state, setState);
  const initiatePayment = useInitiatePayment({ state, setState, petPaymentIntentResult });
  useProceedToPaymentOnRetry(state, initiatePayment);

  const fetchAtOnce = useEffectEvent(() => {
    fetchPaymentIntent();
  });
  useEffect(() => fetchAtOnce(), []);
  const hasChangedOption = state.name === 'payment-type-changed';
  // Before it is drawn: there is nothing to show between two options.
  useLayoutEffect(() => {
    if (hasChangedOption) fetchAtOnce();
  }, [hasChangedOption]);

  const hasFailed = state.name === 'fetch-intent-failed' || state.name === 'payment-failed';
  const isReady = state.name === 'ready-to-pay';
  const selectPaymentType = (paymentDropdownPaymentType: PetPaymentPaymentType) => {
    if (paymentDropdownPaymentType === state.paymentDropdownPaymentType) return;
    setState({ name: 'payment-type-changed', paymentDropdownPaymentType });
  };
  const retry = hasFailed ? fetchPaymentIntent : undefined;
  return {
    state,
    action: isReady ? initiatePayment : retry,
    onSelectPaymentType:
      (isReady || hasFailed) && state.paymentDropdownPaymentType ? selectPaymentType : undefined,
  };
};

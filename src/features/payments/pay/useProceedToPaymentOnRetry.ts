import { useEffect, useEffectEvent, useRef } from 'react';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';

/** Who tries again after a failed attempt needn't press "Pay" once more, unless the option has changed. */
export const useProceedToPaymentOnRetry = (
  { name, paymentDropdownPaymentType }: PetPaymentPayV2State,
  initiatePayment: () => void,
) => {
  const hasTried = useRef(false);
  const lastType = useRef(paymentDropdownPaymentType);

  useEffect(() => {
    hasTried.current = false;
  }, [paymentDropdownPaymentType]);

  const follow = useEffectEvent((current: PetPaymentPayV2State['name']) => {
    if (current === 'payment-in-progress') {
      hasTried.current = true;
      lastType.current = paymentDropdownPaymentType;
    }
    const isRetry = hasTried.current && lastType.current === paymentDropdownPaymentType;
    if (current === 'ready-to-pay' && isRetry) initiatePayment();
  });
  useEffect(() => follow(name), [name]);
};

import { useEffect, useEffectEvent } from 'react';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { PetPaymentIntentType } from '@/shared-common/schema.generated';
import type { PaymentSuccessRouteParams } from '../paymentsRoutes';
import { logAmplitudeEvent } from './paymentSuccessEvents';

export const usePetPaymentSuccessV2ScreenLogic = () => {
  const { paymentIntentType, petPaymentAmount } = useUnwrapParams<PaymentSuccessRouteParams>();
  const tellOnce = useEffectEvent(() => {
    logAmplitudeEvent(paymentIntentType, petPaymentAmount);
  });
  useEffect(() => tellOnce(), []);
  const isDeposit = paymentIntentType === PetPaymentIntentType.Deposit;
  return {
    screenTitleKey: isDeposit
      ? 'petPayment:successPage.deposit.pageTitle'
      : 'petPayment:successPage.pageTitle',
    detailsTextKey: isDeposit
      ? 'petPayment:successPage.deposit.details'
      : 'petPayment:successPage.v2.details',
    action: useDismissModalScreen(),
  };
};

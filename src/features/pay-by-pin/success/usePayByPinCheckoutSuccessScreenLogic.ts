/*
 * Reports the finished payment to analytics when the success screen mounts, and picks the texts
 * and the way out for that screen. The route params feed both: the fee and the conversation go
 * into the event, the payment type into event and texts alike.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { amplitude } from '@/services/analytics/amplitude';
import { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { convertAnalyticsPriceToEur } from '@/shared-frontend/tracking/convertAnalyticsPriceToEur';
import { marketplace } from '@/sites';
import { getPetPaymentSource } from '../payByPinEvents';
import type { CheckoutSuccessParams } from '../payByPinRoutes';
import { useBuyerMyPetsRedirectToWeb } from '../useBuyerMyPetsRedirectToWeb';

const paymentTypes = {
  [PetPaymentPaymentType.DepositFirst]: 'Deposit first',
  [PetPaymentPaymentType.FullPayment]: 'Full payment',
} as const;

export const sendPayByPinSuccessSeenAmplitudeEvent = ({
  payByPinFeeAmountInCents = 0,
  chatConversationId,
  paymentType,
}: Partial<CheckoutSuccessParams>) => {
  // From cents to whole units: 1999 becomes 19.99. A missing fee counts as 0, and the event is
  // still sent.
  const fee = payByPinFeeAmountInCents / 100;
  amplitude.payByPinSuccessSeen({
    'Is Revenue Event': true,
    'Payment Currency': marketplace.currency.code,
    'Payment Processing State': 'Completed',
    'Payment Provider': 'Stripe',
    'OSTRELL Revenue EUR': convertAnalyticsPriceToEur(marketplace, fee),
    'OSTRELL Revenue Local Currency': fee,
    'Pet Payment Source': getPetPaymentSource(chatConversationId),
    'Pet Payment Type': paymentType ? paymentTypes[paymentType] : 'Full payment with no deposit',
  });
};

export const usePayByPinCheckoutSuccessScreenLogic = () => {
  const params = useUnwrapParams<CheckoutSuccessParams>();
  const dismiss = useDismissModalScreen();
  const openMyPets = useBuyerMyPetsRedirectToWeb();
  const reportSeen = useEffectEvent(() => sendPayByPinSuccessSeenAmplitudeEvent(params));
  useEffect(() => reportSeen(), []);

  // A deposit has its own texts, such as 'payByPin:successPage.deposit.pageTitle'. A full payment
  // and a missing type share 'payByPin:successPage.pageTitle'.
  const texts =
    params.paymentType === PetPaymentPaymentType.DepositFirst
      ? 'payByPin:successPage.deposit'
      : 'payByPin:successPage';
  return {
    pageTitleKey: `${texts}.pageTitle`,
    detailsKey: `${texts}.details`,
    // The modal is dismissed before the redirect, so the finished checkout isn't left open behind
    // it.
    handleGoBack: () => {
      dismiss();
      openMyPets();
    },
  };
};

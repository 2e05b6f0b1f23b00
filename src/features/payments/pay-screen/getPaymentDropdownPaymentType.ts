import { PetPaymentIntentType, PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { PetPaymentIntent } from './PetPaymentIntent';

/** What the picker shows as chosen. Nothing where the payment leaves no choice. */
export const getPaymentDropdownPaymentType = ({ paymentIntentType, petPaymentAmount }: PetPaymentIntent) => {
  if (paymentIntentType === PetPaymentIntentType.Deposit) return PetPaymentPaymentType.DepositFirst;
  const hasChoice =
    paymentIntentType === PetPaymentIntentType.FullPayment && (petPaymentAmount?.deposit ?? 0) > 0;
  return hasChoice ? PetPaymentPaymentType.FullPayment : undefined;
};

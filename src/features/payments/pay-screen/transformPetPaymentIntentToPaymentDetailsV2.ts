import { PetPaymentIntentType } from '@/shared-common/schema.generated';
import { makePaymentDetails } from '../dueNowAndLater';
import type { PetPaymentIntent } from './PetPaymentIntent';

export const transformPetPaymentIntentToPaymentDetailsV2 = ({
  paymentIntentType,
  paymentItems,
  totalPaymentAmount,
}: PetPaymentIntent) =>
  makePaymentDetails({
    items: paymentItems,
    total: totalPaymentAmount,
    isDeposit: paymentIntentType === PetPaymentIntentType.Deposit,
  });

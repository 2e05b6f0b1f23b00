import { PetPaymentIntentType, PetPaymentStatus } from '@/shared-common/schema.generated';
import type { GetPetPaymentQuery } from '../payments.generated';
import type { PetPaymentIntent } from './PetPaymentIntent';

/** An intent of another visit: the seller may have declined or set another price since, or a part has been paid. */
export const isIntentStillDue = (
  { paymentIntentType, petPaymentAmount }: Pick<PetPaymentIntent, 'paymentIntentType' | 'petPaymentAmount'>,
  payment: GetPetPaymentQuery['getPetPayment'] | undefined,
) => {
  const isBalance = paymentIntentType === PetPaymentIntentType.Balance;
  const due = isBalance ? PetPaymentStatus.DepositFirstBalancePaymentPending : PetPaymentStatus.Created;
  return (
    payment?.state === due &&
    payment.depositAmount === petPaymentAmount?.deposit &&
    payment.balanceAmount === petPaymentAmount?.balance
  );
};

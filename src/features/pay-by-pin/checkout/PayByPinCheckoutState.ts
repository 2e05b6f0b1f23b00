import type { PaymentDetailsV2 } from '@/features/payments/paymentRows';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { CreatePayByPinPaymentIntentMobileMutation } from '../payByPin.generated';

export type PayByPinIntent = NonNullable<
  CreatePayByPinPaymentIntentMobileMutation['createPayByPinPaymentIntent']
>;

export type PayByPinCheckoutState = {
  name: 'fetching-intent' | 'ready-to-pay' | 'fetch-intent-failed' | 'payment-in-progress' | 'payment-failed';
  /** While it is there, the buyer may choose how to pay. */
  paymentDropdownPaymentType?: PetPaymentPaymentType;
  paymentDetails?: PaymentDetailsV2;
  payByPinFeeAmountInCents?: number;
  /** What the buyer reads. */
  error?: string;
};

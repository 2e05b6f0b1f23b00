import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { PaymentDetailsV2 } from '../paymentRows';
import type { CreatePetPaymentIntentV2Mutation } from '../payments.generated';

export type PetPaymentIntent = NonNullable<CreatePetPaymentIntentV2Mutation['createPetPaymentIntentV2']>;

export type PetPaymentPayV2State = {
  name:
    | 'fetching-intent'
    | 'ready-to-pay'
    | 'fetch-intent-failed'
    | 'payment-in-progress'
    | 'payment-failed'
    | 'payment-type-changed';
  paymentDetails?: PaymentDetailsV2;
  /** Missing where there is no choice. */
  paymentDropdownPaymentType?: PetPaymentPaymentType;
  error?: string;
};

export type SetPayState = (state: PetPaymentPayV2State) => void;

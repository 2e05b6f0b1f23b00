import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { PaymentDetailsV2 } from '../dueNowAndLater';

/** What a checkout shows, whichever way led there. */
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
  /** The buyer's bank may still complete this very payment: there is no other choice beside it. */
  isAtBank?: boolean;
  /** What the buyer reads. */
  error?: string;
  /** There is nothing left to pay here: trying again would change nothing. */
  isOver?: boolean;
};

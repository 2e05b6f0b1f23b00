import type { PaymentSheetSettings } from '@/platform/PaymentService';
import type { PaymentType } from '@/services/payments/ensureInitStripe';
import type { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import type { PetPaymentPayV2State } from './PetPaymentPayV2State';

/** A payment intent of the server, and what the buyer sees of it. The device keeps it, and has room for little. */
export type Bill = Pick<PetPaymentPayV2State, 'paymentDetails' | 'paymentDropdownPaymentType'> & {
  token?: string | null;
};

/** Where the two ways to pay differ. */
export type Till<TBill extends Bill> = {
  paymentType: PaymentType;
  /** What is paid for: money for the same is asked for once. */
  subject: string;
  wallets?: Pick<PaymentSheetSettings, 'googlePay' | 'applePay'>;
  /** Rejects with the server's refusal. Nothing if what was shown has been paid meanwhile, on another device. */
  createBill: (chosen?: PetPaymentPaymentType, shown?: TBill) => Promise<TBill | undefined>;
  /** The texts of the reasons after which nothing is left to pay. */
  endings: readonly string[];
  /** Whether a refusal leads to another place, and has done so. */
  leaveFor?: (reason?: string) => boolean;
  showSuccess: (bill: TBill) => void;
  recordError: (
    error: unknown,
    step: 'intent' | 'initPaymentSheet' | 'presentPaymentSheet' | 'sheet',
  ) => void;
};

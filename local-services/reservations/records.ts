import type {
  PetPaymentIntentType,
  PetPaymentKycStatus,
  PetPaymentStatus,
} from '@/shared-common/schema.generated';

/** Amounts in cents. */
export type PetPayment = {
  id: string;
  channelId: string;
  buyerId: string;
  sellerId: string;
  state: PetPaymentStatus;
  amount: number;
  deposit: number;
  hasAcceptedTerms: boolean;
  /** Whether the pets wait for this buyer. */
  holdsPets: boolean;
  collectedAt?: number;
  isInsured: boolean;
};

/** What the payment provider may take, known by a secret that only the buyer's app has. */
export type PaymentIntent = {
  paymentId: string;
  type: PetPaymentIntentType;
  amount: number;
  isPaid: boolean;
  /** The buyer has left for their bank, which may still complete it. */
  isAtBank?: boolean;
};

/** The same for a pet that is paid for with its seller's PIN. */
export type PinIntent = Omit<PaymentIntent, 'paymentId'> & { petId: string; buyerId: string };

/** `petId` where the seller's PIN led to the payment. */
export type Charge = { petPaymentId?: string; petId?: string; type: PetPaymentIntentType; amount: number };

/** A seller's account at the payment provider. */
export type PaymentAccount = { id: string; kycStatus: PetPaymentKycStatus };
export type BankDetails = { accountNumber: string; routingNumber: string };

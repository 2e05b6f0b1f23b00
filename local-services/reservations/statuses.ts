import { NegotiationStatus, PetPaymentStatus, PetReservationStatus } from '@/shared-common/schema.generated';

const status = NegotiationStatus;

export const closed: readonly NegotiationStatus[] = [
  status.BuyerCanceled,
  status.SellerCanceled,
  status.Withdrawn,
  status.SellerDeclined,
  status.Refunded,
];

export const inVerification: readonly NegotiationStatus[] = [
  status.AwaitingKycVerification,
  status.KycVerificationStarted,
  status.KycVerificationSubmitted,
  status.KycVerificationFailed,
  status.KycVerificationPassed,
];

/** Either side may still step back. */
export const open: readonly NegotiationStatus[] = [status.Requested, ...inVerification, status.Accepted];

export const paid: readonly NegotiationStatus[] = [status.PaymentConfirmed, status.BalancePaymentConfirmed];

const inPayment: readonly NegotiationStatus[] = [
  ...paid,
  status.DepositPaymentConfirmed,
  status.AwaitingPaymentConfirmation,
  status.AwaitingDepositPaymentConfirmation,
  status.AwaitingBalancePaymentConfirmation,
];

/** How the payment stands while a reservation has the status. */
export const paymentStates: Partial<Record<NegotiationStatus, PetPaymentStatus>> = {
  Accepted: PetPaymentStatus.Created,
  AwaitingDepositPaymentConfirmation: PetPaymentStatus.PaymentPending,
  AwaitingPaymentConfirmation: PetPaymentStatus.PaymentPending,
  AwaitingBalancePaymentConfirmation: PetPaymentStatus.PaymentPending,
  DepositPaymentConfirmed: PetPaymentStatus.DepositFirstBalancePaymentPending,
  PaymentConfirmed: PetPaymentStatus.FullPaymentCompleted,
  BalancePaymentConfirmed: PetPaymentStatus.DepositFirstBalancePaymentCompleted,
  Completed: PetPaymentStatus.Completed,
  Refunded: PetPaymentStatus.Refunded,
  BuyerCanceled: PetPaymentStatus.BuyerCanceled,
  SellerCanceled: PetPaymentStatus.SellerCanceled,
  Withdrawn: PetPaymentStatus.Cancelled,
  SellerDeclined: PetPaymentStatus.Cancelled,
};

/** The reservation that a buyer holds already; none where nothing is going on. */
export const reservationStatusOf = (held?: NegotiationStatus): PetReservationStatus | null => {
  if (!held) return null;
  if (inPayment.includes(held)) return PetReservationStatus.PaymentConfirmed;
  if (held === status.Accepted) return PetReservationStatus.Accepted;
  return open.includes(held) ? PetReservationStatus.Requested : null;
};

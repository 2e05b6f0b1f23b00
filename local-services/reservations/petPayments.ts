import { randomUUID } from 'node:crypto';
import {
  NegotiationStatus,
  PetPaymentIntentType,
  PetPaymentPaymentItemType,
  PetPaymentPaymentType,
  PetPaymentStatus,
} from '@/shared-common/schema.generated';
import { ApiError } from '../marketplace-api/ApiError';
import type { World } from '../world/World';
import { changeStatus, changeStatusLater, isTaken } from './changeStatus';
import { isInsurable } from './insurance';
import type { PaymentIntent, PetPayment } from './records';

const { Balance, Deposit, FullPayment } = PetPaymentIntentType;
const FEE_SHARE = 0.095;

export const feeOf = ({ amount }: PetPayment) => Math.round(amount * FEE_SHARE);
export const balanceOf = ({ amount, deposit }: PetPayment) => amount - deposit;

const paidOrProcessed: readonly PetPaymentStatus[] = [
  PetPaymentStatus.PaymentPending,
  PetPaymentStatus.FullPaymentCompleted,
  PetPaymentStatus.DepositFirstBalancePaymentCompleted,
  PetPaymentStatus.Completed,
];

const getIntentType = ({ state, deposit }: PetPayment, wanted?: PetPaymentPaymentType | null) => {
  if (state === PetPaymentStatus.DepositFirstBalancePaymentPending) return Balance;
  if (paidOrProcessed.includes(state)) throw new ApiError('petPaymentIntent.completedPaymentExists');
  if (state !== PetPaymentStatus.Created) throw new ApiError('petPayment.wrongStateError');
  return deposit > 0 && wanted !== PetPaymentPaymentType.FullPayment ? Deposit : FullPayment;
};

const item = (name: string, amount: number, isLater = false) => ({
  name,
  amount,
  group: isLater ? 'petPayment:checkout.payBeforeCollection' : null,
  type: isLater ? PetPaymentPaymentItemType.Other : null,
});

const itemsOf = (world: World, payment: PetPayment, type: PetPaymentIntentType) => {
  const balance = (isLater = false) =>
    item('petPayment:checkout.remainingBalance', balanceOf(payment), isLater);
  if (type === Balance) return [balance()];
  const fee = item('petPayment:checkout.tendwiseSecurePayment', feeOf(payment));
  const insurance = isInsurable(world, payment) ? [item('petPayment:checkout.insuranceDescription', 0)] : [];
  if (type === FullPayment)
    return [item('petPayment:checkout.priceTitle', payment.amount), fee, ...insurance];
  const deposit = item('negotiation:acceptPayment.modal.billing.deposit', payment.deposit);
  return [deposit, fee, ...insurance, balance(true)];
};

/** A new intent at each call; the others can still be paid, but not after this one. */
export const createIntent = (world: World, payment: PetPayment, wanted?: PetPaymentPaymentType | null) => {
  const type = getIntentType(payment, wanted);
  if (isTaken(world, payment)) throw new ApiError('payByPin.petNotAvailable');
  const paymentItems = itemsOf(world, payment, type);
  const amount = paymentItems.filter((row) => !row.type).reduce((sum, row) => sum + row.amount, 0);
  const token = `pi_${randomUUID()}_secret_${randomUUID()}`;
  world.paymentIntents.set(token, { paymentId: payment.id, type, amount, isPaid: false });
  const [fee, balance] = [feeOf(payment), balanceOf(payment)];
  return {
    paymentIntentType: type,
    token,
    paymentItems,
    totalPaymentAmount: amount,
    petPaymentAmount: { balance, deposit: payment.deposit, fee, total: payment.amount + fee },
  };
};

const steps: Record<PetPaymentIntentType, [processing: NegotiationStatus, confirmed: NegotiationStatus]> = {
  DEPOSIT: [NegotiationStatus.AwaitingDepositPaymentConfirmation, NegotiationStatus.DepositPaymentConfirmed],
  FULL_PAYMENT: [NegotiationStatus.AwaitingPaymentConfirmation, NegotiationStatus.PaymentConfirmed],
  BALANCE: [NegotiationStatus.AwaitingBalancePaymentConfirmation, NegotiationStatus.BalancePaymentConfirmed],
};

export const ALREADY_PAID = 'This payment has already succeeded.';

/** Whether its reservation still waits for the money. If not, the marketplace cancels the intent. */
export const isDue = (world: World, { paymentId, type }: PaymentIntent) => {
  const due =
    type === Balance ? PetPaymentStatus.DepositFirstBalancePaymentPending : PetPaymentStatus.Created;
  return world.petPayments.get(paymentId)?.state === due;
};

/**
 * Takes the money of an intent. Answers with the reason if it doesn't. One that was made before somebody else bought the
 * pet is still open: no provider promises to end it in time.
 */
export const charge = (world: World, token: string): string | undefined => {
  const intent = world.paymentIntents.get(token);
  const payment = world.petPayments.get(intent?.paymentId ?? '');
  if (!intent || !payment) return 'This payment is not known.';
  if (intent.isPaid) return ALREADY_PAID;
  const isOpen = isDue(world, intent);
  if (!isOpen && !intent.isAtBank) return 'This payment can no longer be made.';
  intent.isPaid = true;
  world.sent.charges.push({ petPaymentId: payment.id, type: intent.type, amount: intent.amount });
  // What a bank approves is taken, whatever has been paid meanwhile.
  if (!isOpen || isTaken(world, payment)) return undefined;
  const [processing, confirmed] = steps[intent.type];
  changeStatus(world, payment.channelId, processing);
  changeStatusLater(world, payment.channelId, processing, confirmed);
  return undefined;
};

import { randomUUID } from 'node:crypto';
import {
  type CreatePayByPinPaymentIntentInput,
  PetPaymentIntentType,
  PetPaymentPaymentItemType,
  PetPaymentPaymentType,
  PetStatus,
} from '@/shared-common/schema.generated';
import { updateChannelData } from '../chat-service/changesByMarketplace';
import { ApiError } from '../marketplace-api/ApiError';
import type { Account } from '../world/records';
import type { World } from '../world/World';
import { ALREADY_PAID } from './petPayments';

const FEE_SHARE = 0.095;
const TAX_SHARE = 0.07;

const findPet = ({ adverts }: World, petId: string) => {
  for (const advert of adverts.values()) {
    const pet = advert.pets.find(({ id }) => id === petId);
    if (pet) return { advert, pet };
  }
  throw new ApiError('payByPin.petNotAvailable');
};

export const isPinOf = ({ accounts }: World, sellerId: string, pin: string) =>
  accounts.get(sellerId)?.paymentPin === pin;

/** The pet that the seller's PIN opens for a payment. */
export const petForPin = (world: World, petId: string, pin: string) => {
  const { advert, pet } = findPet(world, petId);
  if (!isPinOf(world, advert.sellerId, pin)) throw new ApiError('payByPin.invalidPin');
  return pet;
};

const item = (name: string, amount: number, isLater = false) => ({
  name: `payByPin:checkout.${name}`,
  amount,
  group: isLater ? 'petPayment:checkout.payBeforeCollection' : null,
  type: isLater ? PetPaymentPaymentItemType.Other : null,
});

/** A new intent at each call. The pet is reserved by the first one that is paid. */
export const createPinIntent = (
  world: World,
  { user }: Account,
  { petId, pin, paymentType }: CreatePayByPinPaymentIntentInput,
) => {
  const pet = petForPin(world, petId, pin);
  if (pet.status !== PetStatus.Available) throw new ApiError('payByPin.petNotAvailable');
  if (!user.contactDetails?.location?.postalCode) throw new ApiError('payByPin.missingBillingAddress');

  const price = (pet.price?.amount ?? 0) * 100;
  const deposit = pet.depositAmount ?? 0;
  const fee = Math.round(price * FEE_SHARE);
  const isDeposit = paymentType === PetPaymentPaymentType.DepositFirst;
  const due = [isDeposit ? item('deposit', deposit) : item('petPrice', price), item('fee', fee)];
  const total = due.reduce((sum, { amount }) => sum + amount, 0);
  const taxAmount = Math.round(total * TAX_SHARE);
  const token = `pi_${randomUUID()}_secret_${randomUUID()}`;
  world.pinIntents.set(token, {
    petId,
    buyerId: user.id,
    type: isDeposit ? PetPaymentIntentType.Deposit : PetPaymentIntentType.FullPayment,
    amount: total + taxAmount,
    isPaid: false,
  });
  return {
    token,
    petName: pet.name,
    amount: { deposit, balance: price - deposit, fee, total, taxAmount },
    paymentItems: isDeposit ? [...due, item('balance', price - deposit, true)] : due,
  };
};

/** Takes the money of an intent, also if somebody else has bought the pet since. Answers with the reason if it doesn't. */
export const chargePin = (world: World, token: string): string | undefined => {
  const intent = world.pinIntents.get(token);
  if (!intent) return 'This payment is not known.';
  if (intent.isPaid) return ALREADY_PAID;
  const { petId, buyerId, type, amount } = intent;
  intent.isPaid = true;
  world.sent.charges.push({ petId, type, amount });
  const { pet } = findPet(world, petId);
  if (pet.status !== PetStatus.Available) return undefined;
  pet.status = PetStatus.Reserved;
  for (const { id, data } of world.chat.conversations.values()) {
    const pets = data.pets?.length ? data.pets : [data.pet];
    if (pets.some((held) => held?.id === petId)) {
      updateChannelData(world, id, { payByPinPurchasedByUserId: buyerId });
    }
  }
  return undefined;
};

/*
 * Answers the steps of paying by pin: checking the pin of a seller, creating a payment for a pet,
 * and creating the payment intent. Each step asks for a signed-in caller first and leaves the work
 * on pins and pets to the reservations code.
 */
import { randomUUID } from 'node:crypto';
import type {
  MutationCreatePayByPinPaymentArgs,
  MutationCreatePayByPinPaymentIntentArgs,
  MutationVerifyPaymentPinArgs,
} from '@/shared-common/schema.generated';
import { createPinIntent, isPinOf, petForPin } from '../reservations/pinPayments';
import { type Answer, type Call, signedIn } from './Call';

export const payByPinAnswers = {
  verifyPaymentPin: ({ input: { sellerId, pin } }: MutationVerifyPaymentPinArgs, call: Call) => {
    signedIn(call);
    return isPinOf(call.world, sellerId, pin);
  },
  createPayByPinPayment: ({ input: { petId, pin } }: MutationCreatePayByPinPaymentArgs, call: Call) => {
    signedIn(call);
    petForPin(call.world, petId, pin);
    // A new id on each call; it is not stored here.
    return { id: randomUUID() };
  },
  createPayByPinPaymentIntent: ({ input }: MutationCreatePayByPinPaymentIntentArgs, call: Call) =>
    createPinIntent(call.world, signedIn(call), input),
} satisfies Record<string, Answer>;

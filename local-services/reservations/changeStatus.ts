import { randomUUID } from 'node:crypto';
import type { ChannelNegotiationData } from '@/shared-common/ChatChannelCustomData';
import {
  NegotiationInitiatedBy,
  NegotiationStatus,
  PetPaymentStatus,
  PetStatus,
} from '@/shared-common/schema.generated';
import { moveNegotiation } from '../chat-service/changesByMarketplace';
import type { Conversation } from '../chat-service/records';
import { nowIn, type World } from '../world/World';
import type { PetPayment } from './records';
import { closed, paymentStates } from './statuses';

type Metadata = NonNullable<NonNullable<ChannelNegotiationData['details']>['metadata']>;
type Options = {
  metadata?: Metadata;
  /** Begins a new reservation. */
  initiatedBy?: NegotiationInitiatedBy;
  /** Reservations by PIN are paid elsewhere. */
  hasPayment?: boolean;
};

const makePayment = (world: World, { id, data, members }: Conversation, metadata: Metadata): PetPayment => {
  const sellerId = data.listing?.userId ?? '';
  const usualDeposit = (data.pets?.[0] ?? data.pet ?? data.listing)?.depositAmount?.value;
  const payment: PetPayment = {
    id: randomUUID(),
    channelId: id,
    sellerId,
    buyerId: [...members.keys()].find((userId) => userId !== sellerId) ?? '',
    state: PetPaymentStatus.Created,
    amount: metadata.amount ?? data.price?.value ?? 0,
    deposit: metadata.depositAmount ?? usualDeposit ?? 0,
    hasAcceptedTerms: false,
    holdsPets: false,
    isInsured: false,
  };
  world.petPayments.set(payment.id, payment);
  return payment;
};

const getPetStatus = (status: NegotiationStatus, { holdsPets }: PetPayment) => {
  if (status === NegotiationStatus.Completed) return PetStatus.Rehomed;
  if (closed.includes(status)) return holdsPets ? PetStatus.Available : undefined;
  // From the payment on, not only once it is confirmed: nobody else may pay in between.
  return /Payment(Confirmation|Confirmed)$/.test(status) ? PetStatus.Reserved : undefined;
};

const petsOf = (world: World, { data }: Conversation) => {
  const pets = world.adverts.get(data.listing?.id ?? '')?.pets ?? [];
  const ids = (data.pets?.length ? data.pets : [data.pet ?? pets[0]]).map((pet) => pet?.id);
  return pets.filter(({ id }) => ids.includes(id));
};

/** Whether somebody else has paid for a pet of this reservation. */
export const isTaken = (world: World, { channelId, holdsPets }: PetPayment) => {
  const conversation = world.chat.conversations.get(channelId);
  const pets = conversation ? petsOf(world, conversation) : [];
  return !holdsPets && pets.some(({ status }) => status !== PetStatus.Available);
};

/** The pets of an advert follow what happens to their reservation. */
const movePets = (
  world: World,
  conversation: Conversation,
  status: NegotiationStatus,
  payment: PetPayment,
) => {
  const petStatus = getPetStatus(status, payment);
  if (!petStatus) return;
  payment.holdsPets = petStatus !== PetStatus.Available;
  for (const pet of petsOf(world, conversation)) pet.status = petStatus;
};

/** Takes a reservation to a status, and its payment and pets with it. */
export const changeStatus = (
  world: World,
  channelId: string,
  status: NegotiationStatus,
  { metadata, initiatedBy, hasPayment = true }: Options = {},
) => {
  const conversation = world.chat.conversations.get(channelId);
  if (!conversation) throw new Error(`There is no conversation ${channelId}`);
  const held = initiatedBy ? {} : conversation.data.negotiation?.details?.metadata;
  const known = { ...held, ...metadata };
  const isInvitation =
    status === NegotiationStatus.Requested && initiatedBy === NegotiationInitiatedBy.Seller;
  const state = isInvitation ? PetPaymentStatus.Created : paymentStates[status];
  const isNew = hasPayment && state && !closed.includes(status);
  const payment =
    world.petPayments.get(known.petPaymentId ?? '') ??
    (isNew ? makePayment(world, conversation, known) : undefined);
  if (payment && state) {
    payment.state = state;
    payment.collectedAt = status === NegotiationStatus.Completed ? nowIn(world) : payment.collectedAt;
    movePets(world, conversation, status, payment);
  }
  const told = payment && { petPaymentId: payment.id, petPaymentStatus: payment.state };
  moveNegotiation(world, channelId, status, { ...metadata, ...told }, initiatedBy);
};

const pause = 2000;

/** Takes the next step by itself, unless something else has happened by then. The services' clock has no say in it. */
export const changeStatusLater = (
  world: World,
  channelId: string,
  from: NegotiationStatus,
  to: NegotiationStatus,
) => {
  const timer = setTimeout(() => {
    const held = world.chat.conversations.get(channelId)?.data.negotiation?.details?.status;
    if (held === from) changeStatus(world, channelId, to);
  }, pause);
  timer.unref();
};

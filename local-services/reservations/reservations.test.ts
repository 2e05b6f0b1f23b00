import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NegotiationInitiatedBy, type NegotiationStatus } from '@/shared-common/schema.generated';
import { uuidOf } from '../demo-data/uuidOf';
import { answers } from '../marketplace-api/answers';
import { describe, setAtBank } from '../payment-provider/intents';
import { makeWorld } from '../world/makeWorld';
import type { World } from '../world/World';
import { changeStatus } from './changeStatus';
import { charge } from './petPayments';

const { Buyer, Seller } = NegotiationInitiatedBy;
const idOf = (name: string) => uuidOf(`${name}@demo.example`);

const ask = async (world: World, name: string, operation: string, args: object) => {
  const call = { world, origin: '', account: world.accounts.get(idOf(name)) };
  // biome-ignore lint/suspicious/noExplicitAny: the answers of all operations have no type in common.
  return (await answers[operation]?.(args, call)) as any;
};

const conversationWith = (world: World, seller: string) => {
  const found = [...world.chat.conversations.values()].find(
    ({ data, members }) => data.listing?.userId === idOf(seller) && members.has(idOf('buyer')),
  );
  assert(found);
  return found;
};

const agreed = { amount: 100_000, depositAmount: 20_000 };
type Attempt = [
  name: string,
  before: [NegotiationStatus, NegotiationInitiatedBy],
  who: string,
  operation: string,
  metadata: object | undefined,
  after: NegotiationStatus,
];

const attempts: Attempt[] = [
  ['a buyer asks once', ['Requested', Buyer], 'buyer', 'requestNegotiation', undefined, 'Requested'],
  ['a buyer sets no price', ['Withdrawn', Buyer], 'buyer', 'requestNegotiation', agreed, 'Withdrawn'],
  ['a buyer asks again', ['Withdrawn', Buyer], 'buyer', 'requestNegotiation', undefined, 'Requested'],
  ['a seller invites', ['Refunded', Buyer], 'breeder', 'requestNegotiation', agreed, 'Requested'],
  ['a seller accepts', ['Requested', Buyer], 'breeder', 'acceptNegotiation', agreed, 'Accepted'],
  ['nobody accepts for the seller', ['Requested', Buyer], 'buyer', 'acceptNegotiation', agreed, 'Requested'],
  [
    'a deposit is part of the price',
    ['Requested', Buyer],
    'breeder',
    'acceptNegotiation',
    { amount: 0, depositAmount: 50_000 },
    'Requested',
  ],
  [
    'without an account there is no accepting',
    ['Requested', Buyer],
    'newbreeder',
    'acceptNegotiation',
    agreed,
    'Requested',
  ],
  [
    'without an account the seller is verified first',
    ['Requested', Buyer],
    'newbreeder',
    'awaitingKycNegotiation',
    agreed,
    'AwaitingKycVerification',
  ],
  ['who began it withdraws', ['Accepted', Buyer], 'buyer', 'withdrawNegotiation', undefined, 'Withdrawn'],
  [
    'who began it can’t decline',
    ['Accepted', Buyer],
    'buyer',
    'declineSellerNegotiation',
    undefined,
    'Accepted',
  ],
  [
    'an invitation is declined',
    ['Requested', Seller],
    'buyer',
    'declineSellerNegotiation',
    undefined,
    'SellerDeclined',
  ],
  [
    'what is paid can’t be withdrawn',
    ['PaymentConfirmed', Buyer],
    'buyer',
    'withdrawNegotiation',
    undefined,
    'PaymentConfirmed',
  ],
  [
    'a buyer confirms the collection',
    ['PaymentConfirmed', Buyer],
    'buyer',
    'completeNegotiation',
    undefined,
    'Completed',
  ],
  [
    'a seller can’t',
    ['PaymentConfirmed', Buyer],
    'breeder',
    'completeNegotiation',
    undefined,
    'PaymentConfirmed',
  ],
  [
    'a deposit is not enough',
    ['DepositPaymentConfirmed', Buyer],
    'buyer',
    'completeNegotiation',
    undefined,
    'DepositPaymentConfirmed',
  ],
];

for (const [name, [before, initiatedBy], who, operation, metadata, after] of attempts) {
  test(`a reservation: ${name}`, async () => {
    const world = makeWorld('brindlewick');
    const conversation = conversationWith(world, who === 'buyer' ? 'breeder' : who);
    changeStatus(world, conversation.id, before, { initiatedBy, metadata: agreed });
    const { success } = await ask(world, who, operation, { input: { channelId: conversation.id, metadata } });
    assert.equal(conversation.data.negotiation?.details?.status, after);
    assert.equal(success, before !== after);
  });
}

test('money is taken once, in parts that add up, and from nobody else', async () => {
  const world = makeWorld('brindlewick');
  const conversation = conversationWith(world, 'breeder');
  changeStatus(world, conversation.id, 'Accepted', { initiatedBy: Buyer, metadata: agreed });
  const petPaymentId = conversation.data.negotiation?.details?.metadata?.petPaymentId;
  const intend = (who = 'buyer', paymentType?: string) =>
    ask(world, who, 'createPetPaymentIntentV2', { input: { petPaymentId, paymentType } });
  await assert.rejects(intend('breeder'), /notAssignedToUser/);

  const [whole, deposit] = [await intend('buyer', 'FULL_PAYMENT'), await intend()];
  assert.deepEqual([whole.totalPaymentAmount, deposit.totalPaymentAmount], [109_500, 29_500]);
  assert.equal(charge(world, deposit.token), undefined);
  assert.match(charge(world, deposit.token) ?? '', /already succeeded/);
  assert.match(charge(world, whole.token) ?? '', /no longer/);
  await assert.rejects(intend(), /completedPaymentExists/);

  changeStatus(world, conversation.id, 'DepositPaymentConfirmed');
  const [balance, another] = [await intend(), await intend()];
  setAtBank(world, another.token, true);
  charge(world, balance.token);
  assert.deepEqual(
    world.sent.charges.map(({ amount }) => amount),
    [29_500, 80_000],
  );

  const tokens = [whole, deposit, another, { token: 'pi_unknown' }].map(({ token }) => token);
  assert.deepEqual(
    tokens.map((token) => describe(world, token).status),
    ['Canceled', 'Succeeded', 'RequiresAction', undefined],
  );
  // A bank knows nothing of the payment that was made meanwhile.
  assert.equal(charge(world, another.token), undefined);
  assert.equal(world.sent.charges.length, 3);
});

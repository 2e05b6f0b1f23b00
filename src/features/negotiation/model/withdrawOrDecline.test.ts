import { NegotiationStatus } from '@/shared-common/schema.generated';
import { withdrawOrDecline } from './withdrawOrDecline';

const { Requested, Accepted, KycVerificationStarted } = NegotiationStatus;

test.each([
  ['a buyer’s request', Requested, false, ['buyer']],
  ['a seller’s invitation', Requested, true, ['seller']],
  ['an agreed price', Accepted, false, ['buyer']],
  ['an invitation that the seller has priced', Accepted, true, ['buyer']],
  ['a seller who is being verified', KycVerificationStarted, false, ['buyer']],
])('%s is taken back by one side', (_name, status, isInitiatedBySeller, expected) => {
  const sides = ['buyer', 'seller'].filter(
    (side) =>
      withdrawOrDecline({
        currentUser: { isSeller: side === 'seller', isBuyer: side === 'buyer' },
        negotiation: {
          details: { status },
          isInitiatedBySeller,
          isDisabled: false,
          recommendedCollectionDate: null,
          daysToCollection: null,
        },
      }) === 'withdraw',
  );
  expect(sides).toEqual(expected);
});

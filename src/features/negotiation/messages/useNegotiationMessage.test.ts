import { NegotiationStatus } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { useNegotiationMessage } from './useNegotiationMessage';

const { AwaitingBalancePaymentConfirmation, DepositPaymentConfirmed, KycVerificationPassed } =
  NegotiationStatus;
const { KycVerificationStarted, Requested } = NegotiationStatus;
const startedAt = '2026-03-01T10:00:00.000Z';

const read = (
  type: NegotiationStatus,
  {
    status,
    isSeller = false,
    createdAt = startedAt,
    meta = {},
  }: {
    status?: NegotiationStatus;
    isSeller?: boolean;
    createdAt?: string;
    meta?: Record<string, unknown>;
  },
) =>
  useNegotiationMessage({
    message: {
      custom_type: type,
      created_at: createdAt,
      sorted_metaarray: Object.entries(meta).map(([key, value]) => ({ key, value: value as string })),
    },
    negotiation: {
      currentUser: { isSeller, isBuyer: !isSeller },
      negotiation: {
        startedAt,
        ...(status && { details: { status } }),
        isDisabled: false,
        isInitiatedBySeller: false,
        recommendedCollectionDate: null,
        daysToCollection: null,
      },
    },
    marketplace,
    language: 'en-GB',
    isNegotiationEnabled: true,
  });

test.each([
  ['the current status', Requested, { status: Requested }, true],
  ['an earlier status', Requested, { status: DepositPaymentConfirmed }, false],
  ['an earlier reservation', Requested, { status: Requested, createdAt: '2026-03-01T09:59:59.000Z' }, false],
  ['a time that can’t be read', Requested, { status: Requested, createdAt: 'soon' }, true],
  ['no status', Requested, {}, false],
  ['the buyer’s request while the seller is verified', Requested, { status: KycVerificationStarted }, true],
  ['the same for the seller', Requested, { status: KycVerificationStarted, isSeller: true }, false],
  ['the same once that is done', Requested, { status: KycVerificationPassed }, false],
  [
    'the seller’s verification, to the buyer',
    KycVerificationStarted,
    { status: KycVerificationStarted },
    false,
  ],
  [
    'the deposit, to the seller, while the balance is processed',
    DepositPaymentConfirmed,
    { status: AwaitingBalancePaymentConfirmation, isSeller: true },
    true,
  ],
  ['the same, to the buyer', DepositPaymentConfirmed, { status: AwaitingBalancePaymentConfirmation }, false],
])('whether a message is live: %s', (_name, type, options, isLive) => {
  expect(read(type, options)).toMatchObject({ withAction: isLive, isHistoric: !isLive });
});

test.each([
  [
    { amount: '95000', isKycVerified: 'TRUE', initiatedBy: 'SELLER', petName: 'Moss', numberOfPets: '3' },
    {
      formattedPrice: '£950',
      isSellerVerified: true,
      isInitiatedBySeller: true,
      petName: 'Moss',
      numberOfPets: 3,
    },
  ],
  [
    { amount: 950, isKycVerified: ['true'], initiatedBy: 'Buyer' },
    { formattedPrice: '£10', isSellerVerified: true, isInitiatedBySeller: false, numberOfPets: 1 },
  ],
  [
    { amount: 'free', isKycVerified: 'yes' },
    { formattedPrice: '£0', isSellerVerified: false, isInitiatedBySeller: false, petName: undefined },
  ],
])('a message with %j', (meta, expected) => {
  expect(read(Requested, { meta })).toMatchObject(expected);
});

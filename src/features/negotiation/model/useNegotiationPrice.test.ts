import type { ChatChannelCustomData } from '@/shared-common/ChatChannelCustomData';
import type { NegotiationStatus } from '@/shared-common/schema.generated';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { useNegotiationPrice } from './useNegotiationPrice';

const agreed = (status: NegotiationStatus, depositAmount = 9000) => ({
  negotiation: {
    startedAt: '2026-01-01T00:00:00Z',
    details: { status, metadata: { amount: 80_000, depositAmount } },
  },
});
const pet = (id: string) => ({ id, name: id, depositAmount: { value: 21_000 } });
const noDeposit = 'No deposit';

test.each<[string, ChatChannelCustomData, (string | null)[]]>([
  ['the advert’s', {}, ['£950', null, '£210']],
  ['the deposits of both puppies', { pets: [pet('a'), pet('b')] }, ['£950', null, '£420']],
  ['what the seller has set', agreed('Accepted'), ['£800', '£950', '£90']],
  ['the same without a deposit', agreed('Accepted', 0), ['£800', '£950', noDeposit]],
  ['the advert’s, until the seller is verified', agreed('KycVerificationStarted'), ['£950', null, '£210']],
  ['the advert’s, once the reservation is withdrawn', agreed('Withdrawn', 0), ['£950', null, '£210']],
  ['the advert’s, once the money went back', agreed('Refunded'), ['£950', null, '£210']],
])('a conversation’s price: %s', (_name, changes, expected) => {
  const { currentPrice, previousPrice, deposit, metadata } = useNegotiationPrice({
    channel: { data: { price: { value: 95_000 }, pet: pet('a'), ...changes } },
    language: 'en',
    marketplace,
  });
  const shownDeposit = metadata.depositText === 'chat:hasDeposit' ? deposit : noDeposit;
  expect([currentPrice, previousPrice, shownDeposit]).toEqual(expected);
});

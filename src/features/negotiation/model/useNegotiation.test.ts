import type { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot, ChatMemberUser } from '@/shared-frontend/chat/ChannelSnapshot';
import { useNegotiation } from './useNegotiation';

const marketplace = { negotiation: { minimumPetAgeToLeaveInDays: { 'pets.dogs': 56 } } };
const day = 24 * 60 * 60 * 1000;
/** Births are written at midnight in UTC. */
const daysAgo = (days: number) => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) - days * day).toISOString();
};
const pet = (id: string, cents = 100_000) => ({ id, name: id, price: { value: cents } });

type Changes = Partial<NonNullable<ChannelSnapshot['data']>>;
const read = (data: Changes, { seller = {}, isBanned = false, byPin = false } = {}) => {
  const member = (user: ChatMemberUser) => ({ user, shadow_banned: isBanned });
  const listing = { id: 'l', slug: 's', title: '', userId: 'seller', category: 'pets.dogs', ...data.listing };
  const channel: ChannelSnapshot = {
    id: 'c',
    cid: 'messaging:c',
    data: { ...data, listing },
    state: {
      members: {
        seller: member({ id: 'seller', name: 'Hazel', kycVerified: true, ...seller }),
        buyer: member({ id: 'buyer' }),
      },
      messages: [],
      read: {},
    },
    unreadCount: 0,
  };
  return useNegotiation({
    channel,
    currentUserId: 'buyer',
    marketplace: marketplace as never, // typed by the categories of all sites
    isPayByPinInNegotiationsEnabled: byPin,
    today: Date.now(),
  });
};
const listing = (changes: object) => ({ listing: changes as never });
const record = (status: NegotiationStatus) => ({
  negotiation: { startedAt: '2026-01-01T00:00:00Z', details: { status } },
});

test.each<[string, Changes, Parameters<typeof read>[1], object]>([
  ['nothing agreed yet', {}, {}, { shouldPresentInitialStatus: true, currentUser: { isBuyer: true } }],
  ['a closed reservation', record('SellerDeclined'), {}, { shouldPresentInitialStatus: true }],
  ['a status that isn’t shown', record('Pending'), {}, { shouldPresentInitialStatus: false }],
  [
    'a beginning without a status',
    { negotiation: { startedAt: '2026-01-01T00:00:00Z' } },
    {},
    { shouldPresentInitialStatus: false },
  ],
  ['a blocked advert', listing({ status: 'Blocked' }), {}, { negotiation: { isDisabled: true } }],
  ['a safety team that has frozen it', { frozen: true }, {}, { negotiation: { isDisabled: true } }],
  ['a blocked member', {}, { isBanned: true }, { negotiation: { isDisabled: true } }],
  [
    'three pets, of which the first one’s deposit counts',
    {
      pets: [{ ...pet('a'), depositAmount: { value: 9950 } }, pet('b'), pet('c')],
      pet: pet('d'),
      price: { value: 300_000 },
      ...listing({ depositAmount: { value: 1 } }),
    },
    {},
    { channel: { price: 3000, deposit: 99.5, member: 'Hazel' }, pet: { id: 'a' }, pets: { length: 3 } },
  ],
  [
    'a puppy of 50 days',
    listing({ dateOfBirth: daysAgo(50) }),
    {},
    { listing: { petAge: 50 }, negotiation: { daysToCollection: 6 } },
  ],
  [
    'a puppy of exactly 56 days',
    listing({ dateOfBirth: daysAgo(56) }),
    {},
    { negotiation: { daysToCollection: null, recommendedCollectionDate: null } },
  ],
  [
    'a puppy of 56 days, born in the afternoon',
    listing({ dateOfBirth: daysAgo(56).replace('T00', 'T13') }),
    {},
    { listing: { petAge: 56 }, negotiation: { daysToCollection: null } },
  ],
  ['a seller who may be paid', {}, {}, { listing: { isSellerVerified: true } }],
  ['the same, but by PIN only', {}, { byPin: true }, { listing: { isSellerVerified: false } }],
  [
    'a marketer’s seller',
    {},
    { seller: { marketerId: 'm' } },
    { channel: { isAnyUserManagedByMarketer: true } },
  ],
])('a conversation with %s', (_name, data, options, expected) => {
  expect(read(data, options)).toMatchObject(expected);
});

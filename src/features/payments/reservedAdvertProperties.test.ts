import { Currency } from '@/shared-common/enums/Currency';
import { getTrackingAdvertProperties } from './reservedAdvertProperties';

const marketplace = { currency: { code: Currency.GBP, symbol: '£' } };
const channel = { member: '', price: 0, deposit: 0, isAnyUserManagedByMarketer: false };

test('an advert is told by its category, its price in pounds and euros, and its pet', () => {
  const listing = {
    id: 'l',
    userId: 'u',
    slug: 's',
    category: 'pets.dogs',
    isSellerVerified: true,
    petAge: 3,
  };
  expect(
    getTrackingAdvertProperties({
      marketplace,
      metadata: { channel: { ...channel, price: 99.5 }, listing, pet: { id: 'p' } },
    }),
  ).toMatchObject({
    'Ad Category': 'pets',
    'Ad Subcategory': 'dogs',
    'Ad Price': '99.5',
    'Ad Price Local': 99.5,
    'Ad Price EUR': 119.4,
    'Pet ID': 'p',
  });
});

test.each([
  [
    'a conversation without a price',
    { channel },
    { 'Ad Price': '0', 'Ad Price Local': 0, 'Ad Price EUR': 0 },
  ],
  [
    'nothing known',
    {},
    { 'Ad Price': '', 'Ad Price Local': undefined, 'Ad Price EUR': 0, 'Ad Category': '' },
  ],
])('%s', (_name, metadata, expected) => {
  expect(getTrackingAdvertProperties({ marketplace, metadata })).toMatchObject(expected);
});

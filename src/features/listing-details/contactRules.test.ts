import type { Seller } from './ListingRecord';
import { shouldShowPaymentPromotions } from './shouldShowPaymentPromotions';
import { shouldShowPhoneNumberOnListingDetails } from './shouldShowPhoneNumberOnListingDetails';

const sellerOf = (type: 'Breeder' | 'Rescue' | 'FeaturedRescue'): Seller => ({
  id: 'u',
  generalInformations: { userType: { type } },
});

test.each([
  ['a breeder, where numbers are kept for rescues', 'Breeder', 'ChatAndPhone', true, false],
  ['a rescue there', 'Rescue', 'ChatAndPhone', true, true],
  ['a featured rescue there', 'FeaturedRescue', 'ChatAndPhone', true, true],
  ['a rescue that wants to be written to', 'Rescue', 'ChatOnly', true, false],
  ['a breeder elsewhere', 'Breeder', 'ChatAndPhone', false, true],
  ['a breeder elsewhere who wants to be written to', 'Breeder', 'ChatOnly', false, false],
] as const)(
  'phone number of %s',
  (_name, type, preferredContact, shouldShowPhoneNumberForRescue, expected) => {
    const listing = { user: sellerOf(type), generalInformation: { preferredContact } };
    expect(shouldShowPhoneNumberOnListingDetails({ listing, shouldShowPhoneNumberForRescue })).toBe(expected);
  },
);

test.each<[string, Partial<Seller>, boolean]>([
  ['a seller', { marketerId: '', isFullServiceBreeder: null }, true],
  ['a seller whom a marketer looks after', { marketerId: 'm-1' }, false],
  ['a full-service breeder', { isFullServiceBreeder: true }, false],
  ['a seller who is only called', { contactDetails: { phoneCallsOnly: true } }, false],
])('payment promotion: %s', (_name, seller, expected) => {
  expect(shouldShowPaymentPromotions({ user: { id: 'u', ...seller } })).toBe(expected);
});

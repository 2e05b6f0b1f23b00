/*
 * Tests the badges of a card from three sides: what ListingTileBadges draws, how much of the early
 * access time is left, and who is told of it. The clock is fixed at `now`, and publication dates
 * are counted back from it, so the expected times are exact.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FeatureStorageContext } from '@/services/flags/FeatureContextController';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { UserStateContext } from '@/services/user/userContexts';
import type { UserState } from '@/services/user/userReducer';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations } from '@/translations/i18n';
import type { ListingCard } from '../ListingCard';
import { getBuyerVasPremiumMessageTimeLeftMs } from '../premiumMessaging';
import { useIsBuyerVasPremiumListing } from '../useIsBuyerVasPremiumListing';
import { ListingTileBadges } from './ListingTileBadges';

const hour = 3_600_000;
const now = Date.parse('2026-03-05T12:00:00Z');
const beagle = { value: 'pets.dogs.breed.beagle' };
/**
 * Gives an ISO string, the form in which publishedAt is handed over: published(10) is
 * 2026-03-05T02:00:00.000Z.
 */
const published = (hoursAgo: number) => new Date(now - hoursAgo * hour).toISOString();

beforeAll(() => {
  setupTranslations('en');
  // The hook tested last is given no current time, so the clock itself has to stand at `now` for
  // its dates to make sense.
  jest.useFakeTimers({ now });
});
afterAll(() => jest.useRealTimers());

const boosted = { isBoosted: true, listingPackage: 'Advanced' } as const;

// The last column lists the texts in the order they are drawn, the left corner before the right.
test.each<[string, Partial<ListingCard> & { petStatus?: string }, boolean, string[]]>([
  [
    'a boost stands in for the package, beside what became of the pet',
    { ...boosted, petStatus: 'Reserved' },
    false,
    ['BOOST', 'Reserved'],
  ],
  ['early access hides all else', { ...boosted, petStatus: 'Reserved' }, true, ['PREMIUM early access']],
  ['a package', { listingPackage: 'Premium', petStatus: 'Available' }, false, ['PRO']],
  ['nothing to say', { listingPackage: 'Basic' }, false, []],
])('badges: %s', (_name, listing, isEarly, expected) => {
  render(<ListingTileBadges listing={listing as ListingCard} isBuyerVasPremiumBadgeEnabled={isEarly} />);
  // The pattern matches every text of at least one character, so a badge too many fails as well.
  // queryAllByText gives an empty list where getAllByText would throw, which the row without
  // badges relies on.
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
});

// Ten hours gone and 17 left make a window of 27 hours, so the second row stands exactly on its
// end and expects 0. A missing breed or an unreadable date also gives 0, not NaN or an error.
test.each([
  ['ten hours after it was published', beagle, published(10), 17 * hour],
  ['when it is over', beagle, published(27), 0],
  ['a breed that anybody may ask for', { value: 'pets.dogs.breed.other' }, published(1), 0],
  ['no breed', null, published(1), 0],
  ['a date that is none', beagle, 'soon', 0],
])('time left for premium members: %s', (_name, mainAttribute, publishedAt, expected) => {
  const listing = { mainAttribute, publishedAt };
  expect(getBuyerVasPremiumMessageTimeLeftMs({ listing, marketplace, currentTime: now })).toBe(expected);
});

test.each<[string, UserState, { type?: string; isOff?: boolean }, boolean]>([
  ['a visitor', {}, {}, true],
  ['a buyer', { user: { id: 'u', soldListings: 0 } } as UserState, {}, true],
  ['a seller', { user: { id: 'u', soldListings: 2 } } as UserState, {}, false],
  ['somebody not known yet', { isLoading: true }, {}, false],
  ['a pet to adopt', {}, { type: 'pets.listingType.forAdoption' }, false],
  ['the switch is off', {}, { isOff: true }, false],
])('early access is told to: %s', (_name, state, { type = 'pets.listingType.forSale', isOff }, expected) => {
  // Flags are stored as strings, so the switch is 'true' or 'false' and not a boolean.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FeatureStorageContext value={{ [FeatureFlags.BuyerVasPremiumMessaging]: isOff ? 'false' : 'true' }}>
      <UserStateContext value={state}>{children}</UserStateContext>
    </FeatureStorageContext>
  );
  const attributes = [{ key: 'listingType', value: type }];
  // Published ten hours ago with a breed that counts, so the time left is above zero in each row
  // and the answer turns on the person, the listing type or the switch.
  const listing = { mainAttribute: beagle, publishedAt: published(10), attributes };
  expect(renderHook(() => useIsBuyerVasPremiumListing(listing), { wrapper }).result.current).toBe(expected);
});

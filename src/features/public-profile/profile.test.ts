import { renderHook } from '@testing-library/react-native';
import { LicenseStatus, ParentType, UserTypeEnum } from '@/shared-common/schema.generated';
import { setupTranslations } from '@/translations/i18n';
import { useUserBadges } from './badges/useUserBadges';
import { shouldShowPhoneNumberOnUserDetails } from './information/shouldShowPhoneNumberOnUserDetails';
import type { ProfileUser } from './ProfileUser';
import { describePetParent } from './parents/describePetParent';

beforeAll(() => setupTranslations('en'));

const typed = (type: UserTypeEnum) => ({ generalInformations: { userType: { type } } });

test.each<[string, object, string[]]>([
  ['a rating of exactly 4', { sellerReviewsAverageRating: 4 }, ['Trusted breeder']],
  ['a rating below', { sellerReviewsAverageRating: 3.9 }, []],
  [
    'all that a breeder can have',
    { isUserIdentityVerified: true, sellerReviewsAverageRating: 5, formatted: { isLicensedBreeder: true } },
    ['ID Verified', 'Licensed breeder', 'Trusted breeder'],
  ],
])('badges: %s', (_name, facts, titles) => {
  const user = { formatted: { isLicensedBreeder: false }, ...facts } as unknown as ProfileUser;
  const { badges } = renderHook(() => useUserBadges({ user })).result.current;
  expect(badges.map(({ title }) => title)).toEqual(titles);
});

test.each([
  ['a breeder where rescues alone are called', UserTypeEnum.Breeder, true, true, false],
  ['a rescue there', UserTypeEnum.FeaturedRescue, true, true, true],
  ['a breeder elsewhere', UserTypeEnum.Breeder, true, false, true],
  ['a rescue that wants no calls', UserTypeEnum.Rescue, false, true, false],
])('phone button: %s', (_name, type, showPhoneNumber, shouldShowPhoneNumberForRescue, expected) => {
  const user = {
    ...typed(type),
    contactDetails: { showPhoneNumber },
    license: { status: LicenseStatus.Approved },
  };
  expect(shouldShowPhoneNumberOnUserDetails({ user, shouldShowPhoneNumberForRescue })).toBe(expected);
});

test.each([
  ['2026-03-05T00:00:00.000Z', 0, { sex: 'Female', height: '0cm', weight: '', age: '' }],
  ['2026-02-23T00:00:00.000Z', null, { height: '', age: '1 week' }],
  ['2025-10-16T00:00:00.000Z', 43, { height: '43cm', age: '4 months' }],
  ['2025-02-01T00:00:00.000Z', 43, { age: '1 year' }],
])('a mother born %s, %s high', (dateOfBirth, height, expected) => {
  const today = Date.parse('2026-03-05T12:00:00Z');
  const mother = { parentType: ParentType.Mother, dateOfBirth, height };
  expect(describePetParent(mother, today)).toMatchObject(expected);
});

/*
 * Checks how users are put into words: their names, their verification labels and the full record
 * that `useSharedFormattedUsers` adds. The clock is held still, because texts such as "about 5
 * years" are counted from the present moment.
 */
import { renderHook } from '@testing-library/react-native';
import { enGB } from 'date-fns/locale/en-GB';
import { LicenseStatus, UserTypeEnum } from '@/shared-common/schema.generated';
import { getUserFullName, getUserFullNameShort } from './getUserFullName';
import { getUserVerifications } from './getUserVerifications';
import { useSharedFormattedUsers } from './useSharedFormattedUsers';

beforeAll(() => {
  // The rows below count from this instant: the member joined exactly five years before it, and
  // the last activity was two hours before it.
  jest.useFakeTimers({ now: Date.parse('2026-03-05T12:00:00Z') });
});
afterAll(() => jest.useRealTimers());

const noLogins = { isFacebookLoginEnabled: false, isGoogleLoginEnabled: false };
/**
 * With every channel verified, the login flags alone decide whether Facebook and Google are
 * listed.
 */
const all = { phoneNumber: true, email: true, facebook: true, gmail: true };
const approved = { license: { status: LicenseStatus.Approved } };
const typed = (type: UserTypeEnum) => ({ generalInformations: { firstName: 'Anna', userType: { type } } });

// The long name makes do with a first name, and an empty one stays empty because only null and
// undefined turn into a dash. The short name needs both parts.
test.each([
  ['Anna', 'Smith', 'Anna Smith', 'Anna S.'],
  ['Anna', null, 'Anna', '-'],
  [null, 'Smith', '-', '-'],
  ['', 'Smith', '', '-'],
])('%s %s is called "%s" and "%s"', (firstName, lastName, long, short) => {
  expect([getUserFullName(firstName, lastName), getUserFullNameShort(firstName, lastName)]).toEqual([
    long,
    short,
  ]);
});

test.each([
  [all, noLogins, ['common:phone', 'common:email']],
  [all, { ...noLogins, isGoogleLoginEnabled: true }, ['common:phone', 'common:email', 'common:google']],
  [{ email: false, phoneNumber: null }, noLogins, []],
  [undefined, noLogins, []],
])('verified: %j with %j', (verifications, flags, labels) => {
  expect(getUserVerifications(verifications, flags).map(({ labelKey }) => labelKey)).toEqual(labels);
});

// Both breeders have an approved license, but only the plain breeder type counts as licensed.
// Dates that cannot be parsed must give a dash instead of an error.
test.each([
  [
    'a licensed breeder',
    { ...typed(UserTypeEnum.Breeder), ...approved, createdAt: '2021-03-05T12:00:00Z' },
    { userType: 'accountTypes:LicensedBreeder.title', isLicensedBreeder: true, memberSince: 'about 5 years' },
  ],
  [
    'a featured breeder, just seen',
    { ...typed(UserTypeEnum.FeaturedBreeder), ...approved, lastActive: '2026-03-05T10:00:00Z' },
    {
      userType: 'accountTypes:FeaturedBreeder.title',
      isLicensedBreeder: false,
      lastActive: 'about 2 hours ago',
    },
  ],
  [
    'dates that are none',
    { lastActive: 'yesterday', createdAt: '?' },
    { userType: '-', lastActive: '-', memberSince: '-', phoneNumber: '-' },
  ],
])('%s', (_name, user, formatted) => {
  const options = { dateFnsLocale: enGB, verificationFlags: noLogins };
  const { result } = renderHook(() => useSharedFormattedUsers(options, {}, [user]));
  // The user's own fields must survive beside `formatted`, and `objectContaining` lets a row name
  // only the texts that it is about.
  expect(result.current).toEqual([{ ...user, formatted: expect.objectContaining(formatted) }]);
});

import type { MinimalUserFragment } from '@/services/user/user.generated';
import { KcLicenseStatus } from '@/shared-common/schema.generated';
import { makeVerificationRows } from './verificationRows';

const describeRows = (user: object, options: object = {}) =>
  makeVerificationRows({ user: user as MinimalUserFragment, hasKcLicense: false, ...options }).map(
    ({ title, value, action }) => [title, value, action].filter(Boolean).join(', '),
  );
const known = {
  verifications: { email: true, phoneNumber: true },
  contactDetails: { email: 'a@b.example', phoneNumber: { countryCode: '+44', number: '7700' } },
};

test.each([
  ['nothing known', {}, {}, ['emailAddressNotVerified, -, Email', 'phoneNumberNotVerified, -, PhoneNumber']],
  [
    'all verified',
    { ...known, identityVerificationEnabled: true },
    { idVerificationStatus: 'Verified' },
    [
      'idVerificationVerified',
      'emailAddressVerified, a@b.example, Email',
      'phoneNumberVerified, +44 7700, PhoneNumber',
    ],
  ],
])('%s', (_name, user, options, expected) => {
  expect(describeRows(user, options)).toEqual(expected);
});

test.each([
  [undefined, 'kcLicenseNotProvided'],
  [KcLicenseStatus.Pending, 'kcLicenseNotVerified'],
  [KcLicenseStatus.Rejected, 'kcLicenseRejected'],
  ['Lost', 'kcLicenseNotProvided'],
])('the kennel club says %s', (status, title) => {
  expect(describeRows({ kcLicense: { status } }, { hasKcLicense: true })[0]).toBe(`${title}, KcLicense`);
});

test.each([
  ['Pending', 'idVerificationPending'],
  ['Unverified', 'idVerificationNotVerified, IdVerification'],
  [undefined, 'idVerificationNotVerified, IdVerification'],
])('an identity that is %s', (idVerificationStatus, row) => {
  expect(describeRows({ identityVerificationEnabled: true }, { idVerificationStatus })[0]).toBe(row);
});

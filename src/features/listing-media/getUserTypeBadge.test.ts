import type { SellerStanding } from '@/shared-frontend/users/sellerStanding';
import { getUserTypeBadge } from './getUserTypeBadge';

const marketplace = (enabled: boolean) => ({
  kcLicense: { enabled, title: '', hasIssuingAuthority: true, hasExpiryDate: true },
});
const seller = (
  type: 'Breeder' | 'FeaturedBreeder' | 'Rescue' | 'FeaturedRescue' | 'Individual',
  license: 'Approved' | 'Pending' = 'Approved',
): SellerStanding => ({
  generalInformations: { userType: { type } },
  license: { status: license },
  kcLicense: { status: 'Approved' },
});

test.each<[string, SellerStanding, boolean, string[]]>([
  ['both licences', seller('Breeder'), true, ['LicensedBreeder', 'KcLicensedBreeder']],
  ['no kennel club on this site', seller('Breeder'), false, ['LicensedBreeder']],
  ['a licence not looked at yet', seller('Breeder', 'Pending'), true, ['KcLicensedBreeder']],
  ['a featured breeder', seller('FeaturedBreeder'), true, []],
  ['a rescue', seller('Rescue'), true, ['Rescue']],
  ['a featured rescue', seller('FeaturedRescue'), true, ['FeaturedRescue']],
  ['a private person', seller('Individual'), true, []],
  ['a seller without a type', { license: { status: 'Approved' } }, true, []],
  ['nobody', undefined, true, []],
])('badges of %s', (_name, user, hasKennelClub, expected) => {
  const titles = getUserTypeBadge(user, (key) => key, marketplace(hasKennelClub)).map(({ title }) => title);
  expect(titles).toEqual(expected.map((type) => `accountTypes:${type}.title`));
});

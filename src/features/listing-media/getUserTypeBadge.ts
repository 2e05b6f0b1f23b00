import type { ColorName } from '@/mobile-ui-library/theme/theme';
import { makeAccountTypeKey } from '@/shared-common/keys/makeAccountTypeKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import {
  isKcLicenseApproved,
  isLicenseApproved,
  isRescueCharity,
  type SellerStanding,
} from '@/shared-frontend/users/sellerStanding';
import type { Translate } from '@/translations/i18n';

export type UserTypeBadgeRecord = {
  key: 'licensed-breeder' | 'kc-licensed-breeder' | 'rescue-charity';
  title: string;
  bgColor: ColorName;
  textColor: ColorName;
};

/** The marks of trust that a seller has earned. */
export const getUserTypeBadge = (
  user: SellerStanding,
  translate: Translate,
  marketplace: Pick<MarketplaceConfig, 'kcLicense'>,
): UserTypeBadgeRecord[] => {
  const type = user?.generalInformations?.userType?.type;
  if (!type) return [];
  const isBreeder = type === UserTypeEnum.Breeder;
  const badges: (UserTypeBadgeRecord & { isEarned: boolean })[] = [
    {
      key: 'licensed-breeder',
      isEarned: isBreeder && isLicenseApproved(user),
      title: translate(makeAccountTypeKey(type, { isLicenseApproved: true })),
      bgColor: 'green-500',
      textColor: 'white',
    },
    {
      key: 'kc-licensed-breeder',
      isEarned: marketplace.kcLicense.enabled && isBreeder && isKcLicenseApproved(user),
      title: translate(makeAccountTypeKey(type, { isKcLicenseApproved: true })),
      bgColor: 'grey-500',
      textColor: 'white',
    },
    {
      key: 'rescue-charity',
      isEarned: isRescueCharity(user),
      title: translate(makeAccountTypeKey(type)),
      bgColor: 'green-500',
      textColor: 'grey-50',
    },
  ];
  return badges.filter(({ isEarned }) => isEarned).map(({ isEarned: _isEarned, ...badge }) => badge);
};

import { UserTypeEnum } from '@/shared-common/schema.generated';

export const makeAccountTypeKey = (
  userType: UserTypeEnum,
  {
    isLicenseApproved,
    isKcLicenseApproved,
  }: { isLicenseApproved?: boolean; isKcLicenseApproved?: boolean } = {},
) => {
  if (userType === UserTypeEnum.Breeder && isLicenseApproved) return 'accountTypes:LicensedBreeder.title';
  if (userType === UserTypeEnum.Breeder && isKcLicenseApproved) return 'accountTypes:KcLicensedBreeder.title';
  return `accountTypes:${userType}.title`;
};

/*
 * Answers yes-or-no questions about a seller from license statuses and user type. A missing
 * seller, or a gap at any level, reads as undefined, matches no status or type and so gives false.
 */
import { KcLicenseStatus, LicenseStatus, UserTypeEnum } from '@/shared-common/schema.generated';

/** What tells a seller's standing. Any of it may be missing. */
export type SellerStanding =
  | {
      generalInformations?: { userType?: { type?: UserTypeEnum | null } | null } | null;
      license?: { status?: LicenseStatus | null } | null;
      kcLicense?: { status?: KcLicenseStatus | null } | null;
    }
  | null
  | undefined;

export const isLicenseApproved = (user: SellerStanding) => user?.license?.status === LicenseStatus.Approved;

export const isKcLicenseApproved = (user: SellerStanding) =>
  user?.kcLicense?.status === KcLicenseStatus.Approved;

export const isRescueCharity = (user: SellerStanding) => {
  const type = user?.generalInformations?.userType?.type;
  // Featured rescues are a type of their own and have to be named beside the plain ones.
  return type === UserTypeEnum.Rescue || type === UserTypeEnum.FeaturedRescue;
};

import { differenceInDays } from 'date-fns/differenceInDays';
import { MyIdVerificationStatus } from '@/shared-common/schema.generated';

const DAYS_PENDING = 7;
const DAYS_VERIFIED = 14;

type Person = { identityVerificationEnabled?: boolean | null; isKYCVerified?: boolean | null };
type Identity = { status?: MyIdVerificationStatus | null; updatedAt?: string | null };

export const banners = {
  none: { type: 'none' },
  pending: {
    type: 'pending',
    testId: 'my-account-idv-pending-banner',
    headerTranslationKey: 'myAccount:notificationBanner.idVerificationPendingReviewHeader',
    messageTranslationKey: 'myAccount:notificationBanner.idVerificationPendingReviewMessage',
  },
  verified: {
    type: 'verified',
    testId: 'my-account-idv-verified-banner',
    headerTranslationKey: 'myAccount:notificationBanner.idVerifcationVerifiedHeader',
    messageTranslationKey: 'myAccount:notificationBanner.idVerificationVerifiedMessage',
    ctaTranslationKey: 'myAccount:notificationBannerCTA.continueToBankSetup',
  },
} as const;

/** News of the own identity check are told for some days. */
export const getIdVerificationBannerState = (
  user: Person | null | undefined,
  { status, updatedAt }: Identity,
  now: number,
) => {
  if (!user?.identityVerificationEnabled || !updatedAt || user.isKYCVerified) return banners.none;
  const age = differenceInDays(now, updatedAt);
  if (status === MyIdVerificationStatus.Pending && age < DAYS_PENDING) return banners.pending;
  if (status === MyIdVerificationStatus.Verified && age < DAYS_VERIFIED) return banners.verified;
  return banners.none;
};

/*
 * Works out from the user's data which badges to show. Each condition yields a finished badge or
 * false, and the false entries are dropped at the end.
 */
import type { ColorName } from '@/mobile-ui-library/theme/theme';
import { isBreeder } from '@/services/user/isBreeder';
import { icons } from '@/sites';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';

/**
 * The lowest average that earns the rating badge: 4 passes, 3.9 doesn't, and a missing average
 * counts as 0.
 */
const TRUSTED_RATING = 4;

type Badge = {
  type: 'idVerification' | 'license' | 'rating';
  image: typeof icons.UserBadgeRating;
  title: string;
  label: string;
  color: ColorName;
};

/**
 * Expands a short key, so 'License' is looked up as userDetails:userBadges.License.
 */
const text = (key: string) => t(`userDetails:userBadges.${key}`);

/** What speaks for a user, in the order in which it is shown. */
export const useUserBadges = ({ user }: { user: ProfileUser }): { badges: Badge[] } => {
  // Each entry must be a badge or exactly false, since the filter below removes nothing else.
  // Hence the !! on the identity flag: a null or undefined would otherwise stay in the list.
  const badges: (Badge | false)[] = [
    !!user.isUserIdentityVerified && {
      type: 'idVerification',
      image: icons.UserBadgeIdVerification,
      title: text('IdVerifiedTitle'),
      label: text(isBreeder(user) ? 'BreederIdVerified' : 'IdVerified'),
      color: 'color-brand-trust',
    },
    user.formatted.isLicensedBreeder && {
      type: 'license',
      image: icons.UserBadgeLicense,
      title: text('LicenseTitle'),
      label: text('License'),
      color: 'color-brand',
    },
    (user.sellerReviewsAverageRating ?? 0) >= TRUSTED_RATING && {
      type: 'rating',
      image: icons.UserBadgeRating,
      title: text('ReviewsTitle'),
      label: text('Reviews'),
      color: 'color-alert-dark',
    },
  ];
  return { badges: badges.filter((badge) => badge !== false) };
};

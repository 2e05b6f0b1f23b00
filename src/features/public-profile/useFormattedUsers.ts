import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { type UserToFormat, useSharedFormattedUsers } from '@/shared-frontend/users/useSharedFormattedUsers';
import { marketplace } from '@/sites';

/** Users with what screens say about them, in the site's words. */
export const useFormattedUsers = <TUser extends UserToFormat>(users?: readonly TUser[]) => {
  const isFacebookLoginEnabled = useFeatureFlag(FeatureFlags.FacebookLoginEnabled);
  const isGoogleLoginEnabled = useFeatureFlag(FeatureFlags.GoogleLoginEnabled);
  return useSharedFormattedUsers(
    {
      dateFnsLocale: marketplace.dateLocale,
      verificationFlags: { isFacebookLoginEnabled, isGoogleLoginEnabled },
    },
    {},
    users,
  );
};

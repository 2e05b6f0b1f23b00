import type { SocialAccount } from '@/platform/SocialSignIn';
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import type { UserSocialType } from '@/shared-common/enums/UserSocialType';

/** A social account, as its provider describes it: what a sign-up begins with when it has no user yet. */
export type SocialSignupParams = SocialAccount & {
  socialType: UserSocialType;
  ostrell_source?: AuthOstrellSource;
};

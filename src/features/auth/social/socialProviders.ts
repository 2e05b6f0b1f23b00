/*
 * Lists the social providers, each with its button's looks, the type by which the server knows it
 * and the function that lets a person choose an account. Buttons and sign-in both work from these
 * entries.
 */
import { Config } from '@/config/Config';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebookSignIn } from '@/platform/facebookSignIn';
import { googleSignIn } from '@/platform/googleSignIn';
import type { SocialSignIn } from '@/platform/SocialSignIn';
import { UserSocialType } from '@/shared-common/enums/UserSocialType';

export type SocialProvider = {
  /** Also the name of its text and of its button. */
  name: 'google' | 'facebook' | 'apple';
  icon: string;
  /**
   * Sent with the provider's token, and used to find the last used method.
   */
  socialType: UserSocialType;
  /**
   * Gives the chosen account, 'cancelled', or nothing when there is none to go on with.
   */
  signIn: SocialSignIn;
};

/** In the order of their buttons. */
export const socialProviders: SocialProvider[] = [
  {
    name: 'google',
    icon: 'GoogleCol',
    socialType: UserSocialType.Gmail,
    signIn: googleSignIn(() => ({
      webClientId: Config.GOOGLE_APP_ID,
      iosClientId: Config.GOOGLE_APP_ID_IOS,
    })),
  },
  {
    name: 'facebook',
    icon: 'FacebookCircle',
    socialType: UserSocialType.Facebook,
    signIn: facebookSignIn,
  },
  {
    name: 'apple',
    icon: 'AppleBlack',
    socialType: UserSocialType.Apple,
    signIn: appleSignIn,
  },
];

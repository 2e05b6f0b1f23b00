import { pickSocialAccount } from './pickSocialAccount';
import type { SocialSignIn } from './SocialSignIn';

export const googleSignIn = (_readSettings: () => object): SocialSignIn => pickSocialAccount('Google');

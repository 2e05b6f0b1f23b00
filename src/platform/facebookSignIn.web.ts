import { pickSocialAccount } from './pickSocialAccount';

export const facebookSignIn = pickSocialAccount('Facebook');

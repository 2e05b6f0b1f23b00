import type { SocialSignIn } from './SocialSignIn';

/** Android knows no Apple accounts. */
export const isAppleAuthSupported = false;

export const appleSignIn: SocialSignIn = async () => 'cancelled';

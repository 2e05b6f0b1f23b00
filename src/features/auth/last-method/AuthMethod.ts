import { UserSocialType } from '@/shared-common/enums/UserSocialType';
import type { SignInKind } from '../tracking/authPlan';

export const AuthMethod = { Email: 'email', Google: 'google', Facebook: 'facebook', Apple: 'apple' } as const;
export type AuthMethod = (typeof AuthMethod)[keyof typeof AuthMethod];

export const methodOfKind: Record<SignInKind, AuthMethod> = {
  Email: AuthMethod.Email,
  [UserSocialType.Gmail]: AuthMethod.Google,
  [UserSocialType.GoogleOneTap]: AuthMethod.Google,
  [UserSocialType.Facebook]: AuthMethod.Facebook,
  [UserSocialType.Apple]: AuthMethod.Apple,
};

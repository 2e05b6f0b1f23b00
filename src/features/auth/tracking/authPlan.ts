import type { AuthRoute, LoginMethod } from '@/services/analytics/TrackingPlanEvents';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { UserSocialType } from '@/shared-common/enums/UserSocialType';

/** The tracking plan's names for where the way to an account began. */
export const AmplitudeAuthRouteEnum = {
  Chat: 'Chat',
  Favorite: 'Favorite',
  SavedSearch: 'Saved Search',
  AdCreate: 'Ad Create',
  ProfileCreate: 'Profile Create',
  ProfileLogin: 'Profile Login',
  Call: 'Call',
  PayByPin: 'Pay By Pin',
  Unknown: 'Unknown',
} as const satisfies Record<string, AuthRoute>;

export const AmplitudeAuthMethodEnum = {
  Facebook: 'Facebook',
  Google: 'Google',
  Apple: 'Apple',
  Email: 'Email',
} as const satisfies Record<string, LoginMethod>;

export const AmplitudeAuthSuccessMethod = { Otp: 'OTP', Password: 'Password', Social: 'Social' } as const;
export type AmplitudeAuthSuccessMethod =
  (typeof AmplitudeAuthSuccessMethod)[keyof typeof AmplitudeAuthSuccessMethod];

export const AmplitudeAuthSuccessRoute = { Login: 'Login', Signup: 'Signup' } as const;
export type AmplitudeAuthSuccessRoute =
  (typeof AmplitudeAuthSuccessRoute)[keyof typeof AmplitudeAuthSuccessRoute];

const routes: Partial<Record<AuthOstrellSource, AuthRoute>> = {
  [AuthOstrellSource.AdCreate]: AmplitudeAuthRouteEnum.AdCreate,
  [AuthOstrellSource.Chat]: AmplitudeAuthRouteEnum.Chat,
  [AuthOstrellSource.Favorite]: AmplitudeAuthRouteEnum.Favorite,
  [AuthOstrellSource.SavedSearch]: AmplitudeAuthRouteEnum.SavedSearch,
  [AuthOstrellSource.Signup]: AmplitudeAuthRouteEnum.ProfileCreate,
  [AuthOstrellSource.Login]: AmplitudeAuthRouteEnum.ProfileLogin,
  [AuthOstrellSource.Call]: AmplitudeAuthRouteEnum.Call,
  [AuthOstrellSource.PayByPin]: AmplitudeAuthRouteEnum.PayByPin,
};

export const getAuthRoute = (source?: AuthOstrellSource): AuthRoute =>
  (source && routes[source]) || AmplitudeAuthRouteEnum.Unknown;

export type SignInKind = UserSocialType | 'Email';

export const authMethodMap: Record<SignInKind, LoginMethod> = {
  [UserSocialType.Facebook]: AmplitudeAuthMethodEnum.Facebook,
  [UserSocialType.Gmail]: AmplitudeAuthMethodEnum.Google,
  [UserSocialType.GoogleOneTap]: AmplitudeAuthMethodEnum.Google,
  [UserSocialType.Apple]: AmplitudeAuthMethodEnum.Apple,
  Email: AmplitudeAuthMethodEnum.Email,
};

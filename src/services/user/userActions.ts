import type { TwoFactorAuthType } from '@/shared-common/schema.generated';
import type { MinimalUserFragment } from './user.generated';

type ContactDetails = NonNullable<MinimalUserFragment['contactDetails']>;
type BreederDirectory = NonNullable<MinimalUserFragment['breederDirectory']>;
export type PhoneNumber = ContactDetails['phoneNumber'];
export type UserLocation = Omit<NonNullable<ContactDetails['location']>, '__typename'>;

export const SET_USER_LOADING = 'user/set-user-loading';
export const SET_USER = 'user/set-user';
export const SET_PHONE_NUMBER = 'user/set-phone-number';
export const DELETE_SECONDARY_PHONE_NUMBER = 'user/delete-secondary-phone-number';
export const SET_USER_BREEDER_DIRECTORY = 'user/set-user-breeder-directory';
export const SET_EMAIL = 'user/set-email';
export const SET_PROFILE_IMAGE = 'user/set-profile-image';
export const SET_2FA_SETTING = 'user/set-2fa-setting';
export const SET_USER_LOCATION = 'user/set-user-location';
export const SET_USER_LICENSE = 'user/set-user-license';
export const SET_USER_KC_LICENSE = 'user/set-user-kc-license';

export const setUserLoading = (loading: boolean) => ({ type: SET_USER_LOADING, loading }) as const;
export const setUser = (user?: MinimalUserFragment) => ({ type: SET_USER, user }) as const;
export const setPhoneNumber = (phoneNumber: PhoneNumber) =>
  ({ type: SET_PHONE_NUMBER, phoneNumber }) as const;
export const deleteSecondaryPhoneNumber = () => ({ type: DELETE_SECONDARY_PHONE_NUMBER }) as const;
export const setUserBreederDirectory = (
  breeds: BreederDirectory['breeds'],
  about: BreederDirectory['about'],
) => ({ type: SET_USER_BREEDER_DIRECTORY, breeds, about }) as const;
export const setEmail = (email: string) => ({ type: SET_EMAIL, email }) as const;
export const setProfileImage = (profileImage?: string) =>
  ({ type: SET_PROFILE_IMAGE, profileImage }) as const;
export const set2FASetting = (twoFactorAuthSetting: TwoFactorAuthType) =>
  ({ type: SET_2FA_SETTING, twoFactorAuthSetting }) as const;
export const setUserLocation = (location: UserLocation) => ({ type: SET_USER_LOCATION, location }) as const;
export const setUserLicense = (license: MinimalUserFragment['license']) =>
  ({ type: SET_USER_LICENSE, license }) as const;
export const setUserKcLicense = (kcLicense: MinimalUserFragment['kcLicense']) =>
  ({ type: SET_USER_KC_LICENSE, kcLicense }) as const;

export type UserAction = ReturnType<
  | typeof setUserLoading
  | typeof setUser
  | typeof setPhoneNumber
  | typeof deleteSecondaryPhoneNumber
  | typeof setUserBreederDirectory
  | typeof setEmail
  | typeof setProfileImage
  | typeof set2FASetting
  | typeof setUserLocation
  | typeof setUserLicense
  | typeof setUserKcLicense
>;

import { equal } from '@wry/equality';
import { UserError } from './UserError';
import type { MinimalUserFragment } from './user.generated';
import {
  DELETE_SECONDARY_PHONE_NUMBER,
  SET_2FA_SETTING,
  SET_EMAIL,
  SET_PHONE_NUMBER,
  SET_PROFILE_IMAGE,
  SET_USER,
  SET_USER_BREEDER_DIRECTORY,
  SET_USER_KC_LICENSE,
  SET_USER_LICENSE,
  SET_USER_LOADING,
  SET_USER_LOCATION,
  type UserAction,
} from './userActions';

export type UserState = { isLoading?: boolean; user?: MinimalUserFragment };

type AccountAction = Exclude<UserAction, { type: typeof SET_USER | typeof SET_USER_LOADING }>;

const REFUSALS: Record<AccountAction['type'], string> = {
  [SET_USER_BREEDER_DIRECTORY]: 'Cannot set breeds for a user when the user does not exists',
  [SET_PHONE_NUMBER]: 'Cannot set phone number when user not exists',
  [SET_USER_LOCATION]: 'Cannot set location when user not exists',
  [SET_PROFILE_IMAGE]: 'Cannot set profile image when user not exists',
  [SET_EMAIL]: 'Cannot set email when user not exists',
  [SET_2FA_SETTING]: 'Cannot set Two Factor Auth Setting when user not exists',
  [DELETE_SECONDARY_PHONE_NUMBER]: 'Cannot delete phone number when user not exists!',
  [SET_USER_LICENSE]: 'Cannot set license when user not exists',
  [SET_USER_KC_LICENSE]: 'Cannot set KC license when user not exists',
};

/** What an account action changes in the user, or nothing when the user has it already. */
const changesOf = (
  user: MinimalUserFragment,
  action: AccountAction,
): Partial<MinimalUserFragment> | undefined => {
  const { contactDetails, verifications, breederDirectory } = user;
  switch (action.type) {
    case SET_USER_BREEDER_DIRECTORY: {
      const { breeds, about } = action;
      const isHeld = equal(breederDirectory?.breeds, breeds) && breederDirectory?.about === about;
      return isHeld ? undefined : { breederDirectory: { ...breederDirectory, breeds, about } };
    }
    case SET_PHONE_NUMBER: {
      const { phoneNumber } = action;
      if (equal(contactDetails?.phoneNumber, phoneNumber)) return undefined;
      return {
        contactDetails: { ...contactDetails, phoneNumber },
        verifications: { ...verifications, phoneNumber: true },
      };
    }
    case SET_USER_LOCATION: {
      const { location } = action;
      const isHeld = equal(contactDetails?.location, location) && equal(contactDetails?.locationV3, location);
      return isHeld ? undefined : { contactDetails: { ...contactDetails, location, locationV3: location } };
    }
    case SET_PROFILE_IMAGE: {
      const { profileImage } = action;
      const held = user.profileImage?.originalImage ?? undefined;
      return held === profileImage
        ? undefined
        : { profileImage: { id: '', originalImage: profileImage ?? '' } };
    }
    case SET_EMAIL: {
      const { email } = action;
      if (contactDetails?.email === email) return undefined;
      return {
        contactDetails: { ...contactDetails, email },
        verifications: { ...verifications, email: false },
      };
    }
    case SET_2FA_SETTING: {
      const { twoFactorAuthSetting: twoFactorAuthentication } = action;
      return user.twoFactorAuthentication === twoFactorAuthentication
        ? undefined
        : { twoFactorAuthentication };
    }
    case DELETE_SECONDARY_PHONE_NUMBER:
      return { contactDetails: { ...contactDetails, secondaryPhoneNumber: undefined } };
    case SET_USER_LICENSE:
      return equal(user.license, action.license) ? undefined : { license: action.license };
    case SET_USER_KC_LICENSE:
      return equal(user.kcLicense, action.kcLicense) ? undefined : { kcLicense: action.kcLicense };
  }
};

/** Returns the very state it was given when nothing changes, so that the many readers aren't redrawn. */
export const userReducer = (state: UserState, action: UserAction): UserState => {
  if (action.type === SET_USER_LOADING) {
    return state.isLoading === action.loading ? state : { ...state, isLoading: action.loading };
  }
  if (action.type === SET_USER) {
    return equal(state.user, action.user) ? state : { ...state, user: action.user };
  }
  if (!(action.type in REFUSALS)) return state;
  if (!state.user) throw new UserError(REFUSALS[action.type]);
  const changes = changesOf(state.user, action);
  return changes ? { ...state, user: { ...state.user, ...changes } } : state;
};

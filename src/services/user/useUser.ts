import { useContext } from 'react';
import { ContextError } from '@/shared-common/ContextError';
import { watchSession } from '../session/watchSession';
import { isBreeder } from './isBreeder';
import { type UpdateHandlers, useAccountMutation } from './useAccountMutation';
import { useForceRefreshToken } from './useForceRefreshToken';
import { useRefreshUser } from './useRefreshUser';
import {
  SaveBreederDirectoryDocument,
  Update2FaSettingDocument,
  UpdateUserDocument,
  UpsertMyKcLicenseDocument,
  UpsertMyLicenseDocument,
} from './user.generated';
import {
  deleteSecondaryPhoneNumber,
  type PhoneNumber,
  set2FASetting,
  setEmail,
  setPhoneNumber,
  setProfileImage,
  setUser,
  setUserBreederDirectory,
  setUserKcLicense,
  setUserLicense,
  setUserLocation,
  type UserAction,
  type UserLocation,
} from './userActions';
import { UserDispatchContext, UserStateContext } from './userContexts';

type Options = {
  update?: UpdateHandlers;
  /** Leaves the held user as it is when a mutation has succeeded. */
  skipContextUpdate?: boolean;
};

/**
 * The signed-in user and the actions that change the account. Its mutations reject when they fail. Whoever only reads
 * the user takes it from `UserStateContext`, which costs nothing.
 */
export const useUser = ({ update, skipContextUpdate = false }: Options = {}) => {
  const state = useContext(UserStateContext);
  const contextDispatch = useContext(UserDispatchContext);
  const forceRefreshToken = useForceRefreshToken();
  const refreshUser = useRefreshUser();

  const dispatch = (action: UserAction) => {
    if (!contextDispatch) throw new ContextError('Missing UserDispatchContext');
    contextDispatch(action);
  };

  /** Writes a mutation's answer into the held user, unless the caller keeps that to itself. */
  const written = <TData>(toAction: (data: TData) => UserAction | null | undefined) =>
    skipContextUpdate ? () => undefined : toAction;

  const [updateUser, updateUserLoading] = useAccountMutation(UpdateUserDocument, {
    update,
    toAction: written(({ updateUser: result }) => result?.user && setUser(result.user)),
  });
  const [update2FASetting, update2FASettingLoading] = useAccountMutation(Update2FaSettingDocument, {
    update,
    toAction: written(({ update2FASetting: result }) =>
      result?.twoFactorAuthSetting ? set2FASetting(result.twoFactorAuthSetting) : undefined,
    ),
    toResult: (data) => data.update2FASetting,
  });
  const [saveBreederDirectory, saveBreederDirectoryLoading] = useAccountMutation(
    SaveBreederDirectoryDocument,
    {
      update,
      toAction: written(
        ({ saveBreederDirectory: result }) =>
          result && setUserBreederDirectory(result.breeds?.filter(Boolean), result.about),
      ),
    },
  );
  const [upsertMyLicense, upsertMyLicenseLoading] = useAccountMutation(UpsertMyLicenseDocument, {
    update,
    toAction: written(({ upsertMyLicense: license }) => setUserLicense(license)),
  });
  const [upsertMyKcLicense, upsertMyKcLicenseLoading] = useAccountMutation(UpsertMyKcLicenseDocument, {
    update,
    toAction: written(({ upsertMyKcLicense: license }) => setUserKcLicense(license)),
  });

  /** The claims of the access token follow the account, so a new pair comes first. */
  const afterRefresh = async (action: UserAction) => {
    if (!contextDispatch) throw new ContextError('Missing UserDispatchContext');
    const isCurrent = watchSession();
    if (!(await forceRefreshToken()) || !isCurrent()) return false;
    dispatch(action);
    return true;
  };

  return {
    ...state,
    isBreeder: isBreeder(state.user),
    isMarketer: Boolean(state.user?.marketerId),
    updateUser,
    updateUserLoading,
    update2FASetting,
    update2FASettingLoading,
    saveBreederDirectory,
    saveBreederDirectoryLoading,
    upsertMyLicense,
    upsertMyLicenseLoading,
    upsertMyKcLicense,
    upsertMyKcLicenseLoading,
    setProfileImage: (address?: string) => dispatch(setProfileImage(address)),
    setEmail: (email: string) => dispatch(setEmail(email)),
    setLocation: (location: UserLocation) => dispatch(setUserLocation(location)),
    setPhoneNumber: (phoneNumber: PhoneNumber) => afterRefresh(setPhoneNumber(phoneNumber)),
    deleteSecondaryPhoneNumber: () => afterRefresh(deleteSecondaryPhoneNumber()),
    refreshUser,
  };
};

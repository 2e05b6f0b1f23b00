import { useContext } from 'react';
import { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { refreshSession } from '../session/refreshSession';
import { RefreshFailureContext } from './userContexts';

/** Returns a function that renews the token pair, whose claims then follow the account. It tells whether that worked. */
export const useForceRefreshToken = () => {
  const tellFailure = useContext(RefreshFailureContext);
  return async () => {
    if (!MobileAuthTokenStorage.getInstance().getAuthToken()?.refreshToken) return false;
    try {
      await refreshSession();
      return true;
    } catch (error) {
      tellFailure(error);
      return false;
    }
  };
};

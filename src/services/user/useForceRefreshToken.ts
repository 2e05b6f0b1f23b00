import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { refreshSession } from '../session/refreshSession';

/** Returns a function that renews the token pair, whose claims then follow the account. It tells whether that worked. */
export const useForceRefreshToken = () => {
  const { graphqlErrorNotification } = useNotification();
  return async () => {
    if (!MobileAuthTokenStorage.getInstance().getAuthToken()?.refreshToken) return false;
    try {
      await refreshSession();
      return true;
    } catch (error) {
      graphqlErrorNotification(error);
      return false;
    }
  };
};

import type { MobileAuthTokenStorage } from '../MobileAuthTokenStorage';
import { refreshSession } from '../refreshSession';
import { endRefusedSession, isExpiredToken } from '../refusedRefreshToken';
import type { TokenRefresher } from '../simpleAuthTokenRefresher';

export type RefreshOptions = { tokenStorage: MobileAuthTokenStorage; tokenRefresher: TokenRefresher };

/** Renews the pair and tells whether that worked. An expired refresh token ends the session. */
export const refreshForOperation = async (options: RefreshOptions) => {
  const { tokenStorage } = options;
  const refused = tokenStorage.getAuthToken()?.refreshToken;
  try {
    await refreshSession(options);
    return true;
  } catch (error) {
    if (refused && isExpiredToken(error)) endRefusedSession(refused);
    return false;
  }
};

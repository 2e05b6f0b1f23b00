import { endSession } from '../endSession';
import type { MobileAuthTokenStorage } from '../MobileAuthTokenStorage';
import { refreshSession } from '../refreshSession';
import { isRefusedWith, type TokenRefresher } from '../simpleAuthTokenRefresher';

export type RefreshOptions = { tokenStorage: MobileAuthTokenStorage; tokenRefresher: TokenRefresher };

/** Renews the pair and tells whether that worked. An expired refresh token ends the session. */
export const refreshForOperation = async (options: RefreshOptions) => {
  const { tokenStorage } = options;
  const refused = tokenStorage.getAuthToken()?.refreshToken;
  try {
    await refreshSession(options);
    return true;
  } catch (error) {
    const isStillHeld = refused && tokenStorage.getAuthToken()?.refreshToken === refused;
    if (isStillHeld && isRefusedWith(error, 'token.refreshTokenExpired')) {
      endSession(tokenStorage).catch(() => {});
    }
    return false;
  }
};

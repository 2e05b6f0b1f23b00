import { isRefusedWith } from '../graphql/serverErrors';
import { logger } from '../logger/logger';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { watchSession } from './watchSession';

/** What the server says of a refresh token that it has forgotten, or never knew. */
export const isUnknownToken = (failure: unknown) => isRefusedWith(failure, 'token.refreshTokenNotExists');

/** An expired one ends the session where work needs it; a start leaves it for the next one. */
export const isExpiredToken = (failure: unknown) => isRefusedWith(failure, 'token.refreshTokenExpired');

/** Ends the session of whoever still holds the refused token. One that has been replaced says nothing about it. */
export const endRefusedSession = async (refused: string) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const isCurrent = watchSession(storage);
  try {
    const known = storage.getAuthToken() ?? (await storage.readStoredToken());
    if (known?.refreshToken === refused && isCurrent()) await endSession();
  } catch (error) {
    logger.recordError(error, 'LogoutError');
    storage.notifyListeners();
  }
};

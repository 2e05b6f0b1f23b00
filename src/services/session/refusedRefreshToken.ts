import { isRefusedWith } from '../graphql/errors';
import { logger } from '../logger/logger';
import { endSession } from './endSession';
import { MobileAuthTokenStorage } from './MobileAuthTokenStorage';

/** What the server says of a refresh token that it has forgotten, or never knew. */
export const isUnknownToken = (failure: unknown) => isRefusedWith(failure, 'token.refreshTokenNotExists');

/** An expired one ends the session where work needs it; a start leaves it for the next one. */
export const isExpiredToken = (failure: unknown) => isRefusedWith(failure, 'token.refreshTokenExpired');

/** Signs out whoever still holds the refused token. One that has been replaced says nothing about the session. */
export const endRefusedSession = async (refused: string) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const session = storage.sessionNumber;
  const held = storage.getAuthToken();
  try {
    const known = held ?? (await storage.readStoredToken());
    if (known?.refreshToken !== refused || storage.sessionNumber !== session) return;
    await (held ? endSession(storage) : storage.reset());
  } catch (error) {
    logger.recordError(error, 'TokenStorageError');
    storage.notifyListeners();
  }
};

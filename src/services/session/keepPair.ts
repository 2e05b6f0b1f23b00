import { logger } from '../logger/logger';
import type { AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';

/**
 * Goes on with a new pair, in memory alone where the device refuses to keep it: only the next start will miss it then.
 * It is asked twice, since the pair that it still has may be used up. Never rejects.
 */
export const keepPair = async (storage: MobileAuthTokenStorage, pair: AuthToken) => {
  const keep = () => storage.setAuthToken(pair);
  try {
    await keep().catch((error) => {
      if (storage.getAuthToken() !== pair) throw error;
      return keep();
    });
  } catch (error) {
    logger.recordError(error, 'TokenStorageError');
    storage.notifyListeners();
  }
};

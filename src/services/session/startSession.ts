import { getApolloClient } from '../graphql/apolloClient';
import { logger } from '../logger/logger';
import { endSession, sessionEnded } from './endSession';
import { type AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { readTokenClaim } from './readTokenClaims';

/** Begins a session with a new token pair. Rejects, signed out, when the device can't keep the pair. */
export const startSession = async (pair: AuthToken) => {
  const storage = MobileAuthTokenStorage.getInstance();
  await sessionEnded();
  // A start without a network leaves the last person's session on the device.
  const lastId = await storage.readUserId().catch(() => undefined);
  if (lastId && lastId !== readTokenClaim(pair.token, 'id')) {
    await endSession().catch((error) => logger.recordError(error, 'LogoutError'));
  }
  await getApolloClient()?.clearStore();
  try {
    await storage.setAuthToken(pair);
  } catch (error) {
    if (storage.getAuthToken() === pair) await storage.setAuthToken(undefined).catch(() => {});
    throw error;
  }
};

import { getApolloClient } from '../graphql/apolloClient';
import { logger } from '../logger/logger';
import { endSession, sessionEnded } from './endSession';
import { keepPair } from './keepPair';
import { type AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { readTokenClaim } from './readTokenClaims';

/** Begins a session with a new token pair. Gives false, and nobody is signed in, once it isn't wanted any more. */
export const startSession = async (pair: AuthToken, isWanted = () => true) => {
  const storage = MobileAuthTokenStorage.getInstance();
  await sessionEnded();
  // A start without a network leaves the last person's session on the device.
  const lastId = await storage.readUserId().catch(() => undefined);
  if (!isWanted()) return false;
  if (lastId && lastId !== readTokenClaim(pair.token, 'id')) {
    await endSession().catch((error) => logger.recordError(error, 'LogoutError'));
  }
  await getApolloClient()?.clearStore();
  if (!isWanted()) return false;
  await keepPair(storage, pair);
  return true;
};

import { ApolloClient, InMemoryCache } from '@apollo/client';
import { logger } from '../logger/logger';
import { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { simpleAuthTokenRefresher, type TokenRefresher } from '../session/simpleAuthTokenRefresher';
import { createApiLink } from './apiLink';
import { getApolloClient } from './apolloClient';

/** The token that was sent is used up: an answer that is given up costs the session. */
const TIME_LIMIT = 90_000;

let refresher: TokenRefresher | undefined;

/** The process-wide refresher. Its requests carry no access token and start no refresh of their own. */
export const getAuthTokenRefresher = (publicApiUrl: string) => {
  refresher ??= simpleAuthTokenRefresher({
    client: new ApolloClient({ link: createApiLink(publicApiUrl, TIME_LIMIT), cache: new InMemoryCache() }),
    clearTokenStorageCallback: (refused) =>
      forgetToken(refused).catch((error) => logger.recordError(error, 'TokenStorageError')),
  });
  return refresher;
};

/** A token that has been replaced meanwhile says nothing about the session. */
const forgetToken = async (refused: string) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const session = storage.sessionNumber;
  const held = storage.getAuthToken();
  const known = held ?? (await storage.readStoredToken());
  if (known?.refreshToken !== refused || storage.sessionNumber !== session) return;
  const forgotten = storage.reset();
  if (held) getApolloClient()?.clearStore();
  await forgotten;
};

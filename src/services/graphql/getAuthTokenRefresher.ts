import { ApolloClient, InMemoryCache } from '@apollo/client';
import { endRefusedSession } from '../session/refusedRefreshToken';
import { simpleAuthTokenRefresher, type TokenRefresher } from '../session/simpleAuthTokenRefresher';
import { createApiLink } from './apiLink';

/** The token that was sent is used up: an answer that is given up costs the session. */
const TIME_LIMIT = 90_000;

let refresher: TokenRefresher | undefined;
let client: ApolloClient | undefined;

/** The process-wide refresher. Its requests carry no access token and start no refresh of their own. */
export const getAuthTokenRefresher = (publicApiUrl: string) => {
  refresher ??= simpleAuthTokenRefresher({
    getClient: () => {
      client ??= new ApolloClient({
        link: createApiLink(publicApiUrl, TIME_LIMIT),
        cache: new InMemoryCache(),
      });
      return client;
    },
    clearTokenStorageCallback: endRefusedSession,
  });
  return refresher;
};

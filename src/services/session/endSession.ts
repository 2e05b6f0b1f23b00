import { getApolloClient } from '../graphql/apolloClient';
import type { AuthToken } from './MobileAuthTokenStorage';

type TokenStorage = { setAuthToken(pair: AuthToken | undefined): Promise<void> };

/** Forgets the token pair and all that was loaded with it. Settles when the device has forgotten the pair too. */
export const endSession = (tokenStorage: TokenStorage) => {
  const forgotten = tokenStorage.setAuthToken(undefined);
  // At once: later it would cut off the queries of the signed-out screens.
  getApolloClient()?.clearStore();
  return forgotten;
};

import { getApolloClient } from '../graphql/apolloClient';
import type { MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { watchSession } from './watchSession';

type TokenStorage = Pick<MobileAuthTokenStorage, 'setAuthToken' | 'sessionNumber'>;

/** Forgets the token pair and all that was loaded with it. Settles when the device has forgotten the pair too. */
export const endSession = async (tokenStorage: TokenStorage) => {
  const forgotten = tokenStorage.setAuthToken(undefined);
  const isStillOver = watchSession(tokenStorage);
  // At once: later it would cut off the queries of the signed-out screens.
  getApolloClient()?.clearStore();
  try {
    await forgotten;
  } catch {
    // What stays on the device would sign the user in at the next start, so a refusing store is asked twice.
    if (isStillOver()) await tokenStorage.setAuthToken(undefined);
  }
};

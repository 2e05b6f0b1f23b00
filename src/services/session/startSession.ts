import { getApolloClient } from '../graphql/apolloClient';
import { type AuthToken, MobileAuthTokenStorage } from './MobileAuthTokenStorage';
import { signOutEnded } from './signOut';

/** Begins a session with a new token pair. Rejects, signed out, when the device can't keep the pair. */
export const startSession = async (pair: AuthToken) => {
  const storage = MobileAuthTokenStorage.getInstance();
  await signOutEnded();
  await getApolloClient()?.clearStore();
  try {
    await storage.setAuthToken(pair);
  } catch (error) {
    if (storage.getAuthToken() === pair) await storage.setAuthToken(undefined).catch(() => {});
    throw error;
  }
};

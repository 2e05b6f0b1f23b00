import type { NormalizedCacheObject } from '@apollo/client';
import { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { getApolloClient, setApolloClient } from './apolloClient';
import { createApolloClient } from './createApolloClient';

/** The process-wide client. Made by the first call; later ones get that client, whatever they ask for. */
export const initApolloClient = (publicApiUrl: string, initialState: NormalizedCacheObject = {}) => {
  const existing = getApolloClient();
  if (existing) return existing;
  const client = createApolloClient({
    initialState,
    tokenStorage: MobileAuthTokenStorage.getInstance(),
    publicApiUrl,
  });
  setApolloClient(client);
  return client;
};

import { ApolloClient, ApolloLink, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { authLink } from '../session/apollo-links/authLink';
import { onAccessRevokeLink } from '../session/apollo-links/onAccessRevokeLink';
import { tokenRefreshLink } from '../session/apollo-links/tokenRefreshLink';
import type { MobileAuthTokenStorage } from '../session/MobileAuthTokenStorage';
import { answersLink } from './answers';
import { createApiLink } from './apiLink';
import { getAuthTokenRefresher } from './getAuthTokenRefresher';
import { typePolicies } from './typePolicies';

type Options = {
  initialState: NormalizedCacheObject;
  tokenStorage: MobileAuthTokenStorage;
  publicApiUrl: string;
};

export const createApolloClient = ({ initialState, tokenStorage, publicApiUrl }: Options) => {
  const tokenRefresher = getAuthTokenRefresher(publicApiUrl);
  return new ApolloClient({
    // A token renewed for an operation is held before the auth link reads it for that same operation.
    link: ApolloLink.from([
      onAccessRevokeLink({ tokenStorage }),
      tokenRefreshLink({ tokenRefresher, tokenStorage, refreshBeforeExpirationInSecs: 30 }),
      answersLink,
      authLink({ tokenStorage, domainScope: publicApiUrl }),
      createApiLink(publicApiUrl),
    ]),
    // Else all that was ever read stays in memory, beside the records themselves.
    cache: new InMemoryCache({ typePolicies, resultCaching: false }).restore(initialState),
  });
};

import type { ApolloClient } from '@apollo/client';
import type { AuthToken } from './MobileAuthTokenStorage';
import { isUnknownToken } from './refusedRefreshToken';
import { RegenerateTokenDocument } from './session.generated';
import { AuthError, BadRefreshTokenError } from './sessionErrors';

export type TokenRefresher = (refreshToken: string) => Promise<AuthToken>;

type Options = {
  /** Made when it is first needed: most starts renew nothing. */
  getClient: () => ApolloClient;
  /** Called when the server doesn't know the token, which is handed over. */
  clearTokenStorageCallback: (refreshToken: string) => unknown;
};

/** Buys a new token pair. The caller keeps it. */
export const simpleAuthTokenRefresher =
  ({ getClient, clearTokenStorageCallback }: Options): TokenRefresher =>
  async (refreshToken) => {
    const { data } = await getClient()
      .mutate({ mutation: RegenerateTokenDocument, variables: { refreshToken }, fetchPolicy: 'no-cache' })
      .catch((failure) => {
        if (!isUnknownToken(failure)) throw failure;
        clearTokenStorageCallback(refreshToken);
        throw new BadRefreshTokenError('RefreshToken does not exist');
      });
    const token = data?.regenerateToken?.accessToken?.token;
    const nextRefreshToken = data?.regenerateToken?.refreshToken?.token;
    if (!token || !nextRefreshToken) throw new AuthError('Cannot receive regenerated token');
    return { token, refreshToken: nextRefreshToken };
  };

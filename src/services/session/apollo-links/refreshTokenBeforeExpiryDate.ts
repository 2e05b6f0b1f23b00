import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { readTokenClaim } from '../readTokenClaims';
import { SessionEndedError } from '../sessionErrors';
import { type RefreshOptions, refreshForOperation } from './refreshForOperation';

type Options = RefreshOptions & { refreshBeforeExpirationInSecs: number };

/** Operations with a token that is about to expire wait for a new one, and go on without it if there is none. */
export const refreshTokenBeforeExpiryDate = ({ refreshBeforeExpirationInSecs, ...options }: Options) => {
  const { tokenStorage } = options;
  // One attempt a token: with a wrong clock every new token looks expired.
  let attempt: { token: string; done: Promise<unknown> } | undefined;

  const isDue = (token: string) => {
    const expiry = readTokenClaim(token, 'exp');
    return expiry !== undefined && expiry - Date.now() / 1000 <= refreshBeforeExpirationInSecs;
  };

  const renew = async () => {
    await refreshForOperation(options);
    const renewed = tokenStorage.getAuthToken()?.token;
    if (renewed && isDue(renewed)) attempt = { token: renewed, done: Promise.resolve() };
  };

  return new ApolloLink((operation, forward) => {
    const token = tokenStorage.getAuthToken()?.token;
    if (!token || !isDue(token)) return forward(operation);
    if (attempt?.token !== token) attempt = { token, done: renew() };
    const session = tokenStorage.sessionNumber;
    return from(attempt.done).pipe(
      mergeMap(() => {
        // Nobody's request may go out in the name of whoever signed in meanwhile.
        if (tokenStorage.sessionNumber !== session) throw new SessionEndedError();
        return forward(operation);
      }),
    );
  });
};

import { ApolloLink } from '@apollo/client';
import { from, mergeMap, of } from 'rxjs';
import { errorKeysOf } from './errorKeysOf';
import { type RefreshOptions, refreshForOperation } from './refreshForOperation';

const TOKEN_ERRORS = ['authenticate.invalidToken', 'authenticate.notAuthorized'];

/** An operation that was refused for its token is sent once more with a new one. */
export const refreshTokenOnTokenError = (options: RefreshOptions) => {
  const { tokenStorage } = options;

  const hasNewToken = async (refused: string, session: number) => {
    const held = tokenStorage.getAuthToken()?.token;
    if (!held || tokenStorage.sessionNumber !== session) return false;
    const isRenewed = held !== refused || (await refreshForOperation(options));
    return isRenewed && tokenStorage.sessionNumber === session;
  };

  return new ApolloLink((operation, forward) => {
    const session = tokenStorage.sessionNumber;
    const sent = tokenStorage.getAuthToken()?.token;
    return forward(operation).pipe(
      mergeMap((result) => {
        const isRefused = errorKeysOf(result).some((key) => TOKEN_ERRORS.includes(key));
        if (!sent || !isRefused) return of(result);
        return from(hasNewToken(sent, session)).pipe(
          mergeMap((isRenewed) => (isRenewed ? forward(operation) : of(result))),
        );
      }),
    );
  });
};

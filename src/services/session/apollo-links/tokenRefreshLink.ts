import { ApolloLink } from '@apollo/client';
import type { RefreshOptions } from './refreshForOperation';
import { refreshTokenBeforeExpiryDate } from './refreshTokenBeforeExpiryDate';
import { refreshTokenOnTokenError } from './refreshTokenOnTokenError';

type Options = RefreshOptions & { refreshBeforeExpirationInSecs?: number };

export const tokenRefreshLink = ({ refreshBeforeExpirationInSecs, ...options }: Options) => {
  const onError = refreshTokenOnTokenError(options);
  return refreshBeforeExpirationInSecs === undefined
    ? onError
    : ApolloLink.from([refreshTokenBeforeExpiryDate({ ...options, refreshBeforeExpirationInSecs }), onError]);
};

import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { logger } from '../../logger/logger';
import { endSession } from '../endSession';
import type { MobileAuthTokenStorage } from '../MobileAuthTokenStorage';
import { getAccessRevokeHandler } from '../revokeHandler';
import { errorKeysOf } from './errorKeysOf';

const REVOCATION_KEYS = [
  'authenticate.yourAccountHasBeenDeleted',
  'authenticate.yourAccountHasBeenBlocked',
  'authenticate.yourAccountHasBeenClosed',
  'authenticate.pendingVerification',
  'user.isBlocked',
];

type Options = { tokenStorage: Pick<MobileAuthTokenStorage, 'sessionNumber'> };

/** Signs the user out when the API says that the account may no longer be used. The caller gets its outcome all the same. */
export const onAccessRevokeLink = ({ tokenStorage }: Options) => {
  let isRevoking = false;

  const revoke = async () => {
    isRevoking = true;
    try {
      const handler = getAccessRevokeHandler();
      if (!handler) console.warn('[onAccessRevokeLink] No access revoke handler available');
      await (handler ? handler() : endSession());
    } catch (error) {
      logger.recordError(error, 'LogoutError');
    } finally {
      isRevoking = false;
    }
  };

  return new ApolloLink((operation, forward) => {
    const session = tokenStorage.sessionNumber;
    return forward(operation).pipe(
      tap((result) => {
        const key = errorKeysOf(result).find((candidate) => REVOCATION_KEYS.includes(candidate));
        if (!key) return;
        logger.recordError(new Error(`User access revoked: ${key}`), 'UserAccessRevoked');
        if (!isRevoking && tokenStorage.sessionNumber === session) revoke();
      }),
    );
  });
};

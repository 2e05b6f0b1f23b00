import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { startSession } from '@/services/session/startSession';
import { isAppLoginSupportedForUserType, MARKETER_USER_TYPE_ERROR } from './marketerRefusal';
import type { Holds } from './useSignInAttempt';

/**
 * Where every way of signing in ends: begins the session with the new token pair.
 * Gives false when it didn't begin; whoever still waits for it has been told why then, and nothing is kept.
 */
export const useEnterSession = () => {
  const { errorNotification, removeErrors } = useNotification();

  return async (pair: AuthToken, holds: Holds): Promise<boolean> => {
    try {
      isAppLoginSupportedForUserType(pair.token);
      if (!(await startSession(pair, holds))) return false;
      removeErrors();
      return true;
    } catch (failure) {
      if (holds()) errorNotification(refusalText(failure) ?? 'common:unknownError');
      return false;
    }
  };
};

/** The text of a refusal that isn't the server's. */
export const refusalText = (failure: unknown) =>
  failure === MARKETER_USER_TYPE_ERROR ? 'login:marketerUserTypeLoginNotAllowed' : undefined;

import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { setUnauthorized } from '@/services/session/authState';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { startSession } from '@/services/session/startSession';
import { isAppLoginSupportedForUserType, MARKETER_USER_TYPE_ERROR } from './isAppLoginSupportedForUserType';
import { useAuthDispatch } from './useAuthDispatch';

/**
 * Where every way of signing in ends: begins the session with the new token pair.
 * Gives false when it didn't begin; the user has been told why then, and nothing is kept.
 */
export const useEnterSession = () => {
  const dispatch = useAuthDispatch();
  const { errorNotification, removeErrors } = useNotification();

  return async (pair: AuthToken): Promise<boolean> => {
    try {
      isAppLoginSupportedForUserType(pair.token);
      await startSession(pair);
      removeErrors();
      return true;
    } catch (failure) {
      dispatch(setUnauthorized());
      errorNotification(refusalText(failure) ?? 'common:unknownError');
      return false;
    }
  };
};

/** The text of a refusal that isn't the server's. */
export const refusalText = (failure: unknown) =>
  failure === MARKETER_USER_TYPE_ERROR ? 'login:marketerUserTypeLoginNotAllowed' : undefined;

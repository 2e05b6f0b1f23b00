/*
 * Finishes a sign-in once the tokens are there. The session has to begin first; only then is the
 * method stored for the next visit, the tracking told and the greeting shown. When the session
 * doesn't begin, nothing is stored or reported, and the caller gets false.
 */
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import type { AuthParams } from '../authParams';
import { methodOfKind } from '../last-method/AuthMethod';
import { lastAuthMethodStorage } from '../last-method/lastAuthMethodStorage';
import {
  type SignupForm,
  sendAuthSuccessSeenAmplitudeEvent,
  sendLoginSubmittedAmplitudeEvent,
  sendSignupSubmittedAmplitudeEvent,
} from '../tracking/authEvents';
import {
  type AmplitudeAuthSuccessMethod,
  AmplitudeAuthSuccessRoute,
  type SignInKind,
} from '../tracking/authPlan';
import { useLoginAnalytics } from '../tracking/useLoginAnalytics';
import { useEnterSession } from './useEnterSession';
import type { Holds } from './useSignInAttempt';

type SignIn = {
  pair: AuthToken;
  holds: Holds;
  /**
   * Reported apart from the kind of account: a Google sign-in comes with Social here and Gmail as
   * its loginMethod.
   */
  successMethod: AmplitudeAuthSuccessMethod;
  loginMethod?: SignInKind;
  /** The marketing tags don't hear of these. */
  isSecondStep?: boolean;
  /** Given when the account is new. */
  signupForm?: SignupForm;
};

/** Begins the session, remembers and reports how, and greets. Gives false when the session didn't begin. */
export const useCompleteSignIn = () => {
  const { ostrell_source } = useUnwrapParams<AuthParams>();
  const enterSession = useEnterSession();
  const { trackLogin } = useLoginAnalytics();
  const { successNotification } = useNotification();

  return async ({ pair, holds, successMethod, loginMethod = 'Email', isSecondStep, signupForm }: SignIn) => {
    // No message is needed here, because entering the session has already told whoever still
    // waits.
    if (!(await enterSession(pair, holds))) return false;
    await lastAuthMethodStorage.setItem(methodOfKind[loginMethod]);
    if (!isSecondStep) {
      // Only the email kind is renamed for the tags; a social type such as Gmail goes through as
      // it is.
      trackLogin({ accessToken: pair.token, type: loginMethod === 'Email' ? 'EMAIL' : loginMethod });
    }
    // A new account counts as a submitted sign-up instead of a submitted login, and the success
    // event below takes its route from the same check.
    if (signupForm) sendSignupSubmittedAmplitudeEvent({ signupForm, loginMethod, ostrell_source });
    else sendLoginSubmittedAmplitudeEvent({ loginMethod, ostrell_source });
    sendAuthSuccessSeenAmplitudeEvent({
      loginMethod: successMethod,
      authRoute: signupForm ? AmplitudeAuthSuccessRoute.Signup : AmplitudeAuthSuccessRoute.Login,
    });
    successNotification('login:welcomeBack');
    return true;
  };
};

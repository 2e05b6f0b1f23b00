import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { setUnauthorized, startAuthorizing } from '@/services/session/authState';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { type LoginMutation, useLoginMutation } from '@/services/session/session.generated';
import type { AuthParams } from '../authParams';
import { AuthMethod, lastAuthMethodStorage } from '../last-method/lastAuthMethodStorage';
import { isAppLoginSupportedForUserType } from '../session/isAppLoginSupportedForUserType';
import { useAuthDispatch } from '../session/useAuthDispatch';
import { refusalText, useEnterSession } from '../session/useEnterSession';
import { sendAuthSuccessSeenAmplitudeEvent, sendLoginSubmittedAmplitudeEvent } from '../tracking/authEvents';
import { AmplitudeAuthSuccessMethod, AmplitudeAuthSuccessRoute } from '../tracking/authPlan';
import { useLoginAnalytics } from '../tracking/useLoginAnalytics';
import { readSecondStep, readTokenPair, type SecondStep } from '../two-factor/readSignInAnswer';
import type { LoginValues } from './LoginSchema';

type Admission = { secondStep: SecondStep } | { secondStep?: undefined; pair: AuthToken };

const readAdmission = (data?: LoginMutation): Admission => {
  const answer = data?.login ?? {};
  isAppLoginSupportedForUserType(answer.accessToken?.token);
  const secondStep = readSecondStep(answer);
  if (secondStep) return { secondStep };
  const pair = readTokenPair(answer);
  if (!pair) throw new Error('Something went wrong');
  return { pair };
};

/**
 * Signs in with a password. Gives the second step when the account asks for one; the screen then stays busy,
 * as it does after a sign-in, until it is left. A failure has been shown when the action ends.
 */
export const useLogin = (setIsLoading: (isLoading: boolean) => void) => {
  const [login] = useLoginMutation();
  const dispatch = useAuthDispatch();
  const enterSession = useEnterSession();
  const trackLogin = useLoginAnalytics();
  const { ostrell_source } = useUnwrapParams<AuthParams>();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();

  const refuse = (failure: unknown) => {
    setIsLoading(false);
    dispatch(setUnauthorized());
    const text = refusalText(failure);
    if (text) errorNotification(text);
    else graphqlErrorNotification(failure);
  };

  const enter = async (pair: AuthToken) => {
    if (!(await enterSession(pair))) return setIsLoading(false);
    await lastAuthMethodStorage.setItem(AuthMethod.Email);
    trackLogin({ accessToken: pair.token, type: 'EMAIL' });
    sendLoginSubmittedAmplitudeEvent({ loginMethod: 'Email', ostrell_source });
    sendAuthSuccessSeenAmplitudeEvent({
      loginMethod: AmplitudeAuthSuccessMethod.Password,
      authRoute: AmplitudeAuthSuccessRoute.Login,
    });
    successNotification('login:welcomeBack');
  };

  return async ({ email, password }: LoginValues): Promise<SecondStep | undefined> => {
    setIsLoading(true);
    dispatch(startAuthorizing());
    try {
      const { data } = await login({ variables: { email, password } });
      const admission = readAdmission(data);
      if (admission.secondStep) return admission.secondStep;
      await enter(admission.pair);
    } catch (failure) {
      refuse(failure);
    }
  };
};

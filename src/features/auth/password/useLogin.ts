import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { setUnauthorized, startAuthorizing } from '@/services/session/authState';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { type LoginMutation, useLoginMutation } from '@/services/session/session.generated';
import { isAppLoginSupportedForUserType } from '../session/isAppLoginSupportedForUserType';
import { useAuthDispatch } from '../session/useAuthDispatch';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import { refusalText } from '../session/useEnterSession';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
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
  const completeSignIn = useCompleteSignIn();
  const { errorNotification, graphqlErrorNotification, removeErrors } = useNotification();

  const refuse = (failure: unknown) => {
    setIsLoading(false);
    dispatch(setUnauthorized());
    const text = refusalText(failure);
    if (text) errorNotification(text);
    else graphqlErrorNotification(failure);
  };

  return async (variables: LoginValues): Promise<SecondStep | undefined> => {
    removeErrors();
    setIsLoading(true);
    dispatch(startAuthorizing());
    try {
      const { data } = await login({ variables });
      const admission = readAdmission(data);
      if (admission.secondStep) return admission.secondStep;
      const { pair } = admission;
      const isSignedIn = await completeSignIn({ pair, successMethod: AmplitudeAuthSuccessMethod.Password });
      if (!isSignedIn) setIsLoading(false);
    } catch (failure) {
      refuse(failure);
    }
  };
};

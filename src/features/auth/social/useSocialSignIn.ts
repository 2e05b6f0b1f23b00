/*
 * Runs a whole social sign-in as one attempt: it clears old errors, begins the attempt, lets the
 * person choose an account and passes that on to the login. Failures from either step end up in
 * one handler, which stays silent once the attempt is over.
 */
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { AuthParams } from '../authParams';
import type { Holds, SignInAttempt } from '../session/useSignInAttempt';
import type { SocialProvider } from './socialProviders';
import { useSocialLogin } from './useSocialLogin';

type Options = { isSignupFromSocialLogin: boolean; attempt: Pick<SignInAttempt, 'begin' | 'end'> };

/** Lets a person choose an account at a provider and goes on with it. Each failure is told once. */
export const useSocialSignIn = ({ isSignupFromSocialLogin, attempt: { begin, end } }: Options) => {
  const { ostrell_source } = useUnwrapParams<AuthParams>();
  const { handleSocialLogin } = useSocialLogin({ isSignupFromSocialLogin });
  const { errorNotification, graphqlErrorNotification, removeErrors } = useNotification();

  const signIn = async ({ signIn: chooseAccount, socialType }: SocialProvider, holds: Holds) => {
    const account = await chooseAccount();
    // Cancelling is no failure, so it gets no message.
    if (account === 'cancelled' || !holds()) return;
    if (!account) return errorNotification('common:loginWithSocialError');
    await handleSocialLogin({ ...account, socialType, ostrell_source }, holds);
  };

  return async (provider: SocialProvider) => {
    removeErrors();
    // Begun before the provider opens, so that the buttons are disabled meanwhile.
    const holds = begin();
    await signIn(provider, holds).catch((failure) => {
      if (holds()) graphqlErrorNotification(failure);
    });
    // Once a session has begun the attempt no longer holds, and the screen stays busy until it is
    // left.
    if (holds()) end();
  };
};

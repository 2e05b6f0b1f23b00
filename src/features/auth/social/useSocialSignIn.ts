import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { AuthParams } from '../authParams';
import type { SocialProvider } from './socialProviders';
import { useSocialLogin } from './useSocialLogin';

type Options = { isSignupFromSocialLogin: boolean; onLoading: (isLoading: boolean) => void };

/** Lets a person choose an account at a provider and goes on with it. Each failure is told once. */
export const useSocialSignIn = ({ isSignupFromSocialLogin, onLoading }: Options) => {
  const { ostrell_source } = useUnwrapParams<AuthParams>();
  const { handleSocialLogin } = useSocialLogin({ isSignupFromSocialLogin });
  const { errorNotification, graphqlErrorNotification, removeErrors } = useNotification();

  const signIn = async ({ signIn: chooseAccount, socialType }: SocialProvider) => {
    const account = await chooseAccount();
    if (account === 'cancelled') return;
    if (!account) return errorNotification('common:loginWithSocialError');
    await handleSocialLogin({ ...account, socialType, ostrell_source });
  };

  return async (provider: SocialProvider) => {
    removeErrors();
    onLoading(true);
    await signIn(provider).catch(graphqlErrorNotification);
    onLoading(false);
  };
};

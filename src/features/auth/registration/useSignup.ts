import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { useRegisterUserMutation } from '../auth.generated';
import { useEnterSession } from '../session/useEnterSession';
import { useLoginAnalytics } from '../tracking/useLoginAnalytics';
import { readTokenPair } from '../two-factor/readSignInAnswer';
import { getDeviceFingerprint } from './getDeviceFingerprint';
import { SignupMode } from './SignupContext';
import { toRegisterInput } from './toRegisterInput';
import { useAmIFullyRegistered } from './useAmIFullyRegistered';

type Options = { signupMode: SignupMode; setIsSignupLoading: (isLoading: boolean) => void };

/**
 * Registers a user. With a social account the session begins by itself once the server knows them;
 * with a password it begins after the activation. Rejects when the registration fails.
 */
export const useSignup = ({ signupMode, setIsSignupLoading }: Options) => {
  const [registerUser] = useRegisterUserMutation();
  const { trackSignUp } = useLoginAnalytics();
  const enterSession = useEnterSession();
  const { successNotification } = useNotification();
  const { setAutologinCredentials } = useAmIFullyRegistered(async (pair) => {
    if (await enterSession(pair)) successNotification('signup:successfulSignUp');
    setIsSignupLoading(false);
  });

  return async (values: RegisterUserInput) => {
    const input = toRegisterInput(values, await getDeviceFingerprint());
    const { data } = await registerUser({ variables: { input } });
    const pair = readTokenPair(data?.registerUser ?? {});
    if (pair) trackSignUp(pair.token);
    if (signupMode === SignupMode.Traditional) return;
    if (!pair) throw new Error('The registration gave no tokens');
    setAutologinCredentials(pair);
  };
};

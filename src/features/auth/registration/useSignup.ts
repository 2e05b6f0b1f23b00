import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { GTMEventType } from '@/services/analytics/GTMEventType';
import { useAnalytics } from '@/services/analytics/useAnalytics';
import { decodeJwtToken } from '@/services/session/userFromToken';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { useRegisterUserMutation } from '../auth.generated';
import { useEnterSession } from '../session/useEnterSession';
import { recordTrackingError } from '../tracking/useLoginAnalytics';
import { readTokenPair } from '../two-factor/readSignInAnswer';
import { getDeviceFingerprint } from './getDeviceFingerprint';
import { SignupMode } from './SignupContext';
import { toRegisterInput } from './toRegisterInput';
import { useAmIFullyRegistered } from './useAmIFullyRegistered';

type Options = { signupMode: SignupMode; setIsSignupLoading: (isLoading: boolean) => void };

export const makeSignUpEvent = ({ userId, userEmail }: { userId?: string; userEmail?: string }) => ({
  event: GTMEventType.SignUp,
  user_id: userId,
  user_email: userEmail,
});

/**
 * Registers a user. With a social account the session begins by itself once the server knows them;
 * with a password it begins after the activation. Rejects when the registration fails.
 */
export const useSignup = ({ signupMode, setIsSignupLoading }: Options) => {
  const [registerUser] = useRegisterUserMutation();
  const { track } = useAnalytics();
  const enterSession = useEnterSession();
  const { successNotification } = useNotification();
  const { setAutologinCredentials } = useAmIFullyRegistered(async (pair) => {
    if (await enterSession(pair)) successNotification('signup:successfulSignUp');
    setIsSignupLoading(false);
  });

  const report = async (accessToken: string) => {
    const { id: userId, email: userEmail } = decodeJwtToken(accessToken) ?? {};
    const { event, ...properties } = makeSignUpEvent({ userId, userEmail });
    await track(event, properties);
  };

  return async (values: RegisterUserInput) => {
    const input = toRegisterInput(values, await getDeviceFingerprint());
    const { data } = await registerUser({ variables: { input } });
    const pair = readTokenPair(data?.registerUser ?? {});
    if (pair) report(pair.token).catch((failure) => recordTrackingError('Sign Up', failure));
    if (signupMode === SignupMode.Traditional) return;
    if (!pair) throw new Error('The registration gave no tokens');
    setAutologinCredentials(pair);
  };
};

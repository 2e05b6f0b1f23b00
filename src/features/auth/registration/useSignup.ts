import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { useEnterSession } from '../session/useEnterSession';
import type { Holds } from '../session/useSignInAttempt';
import { useLoginAnalytics } from '../tracking/useLoginAnalytics';
import { getDeviceFingerprint } from './getDeviceFingerprint';
import { toRegisterInput } from './toRegisterInput';
import { useAmIFullyRegistered } from './useAmIFullyRegistered';
import { useRegister } from './useRegister';

/** Makes an account. With a social account the session begins at once, with a password after the activation. */
export const useSignup = () => {
  const register = useRegister();
  const waitUntilKnown = useAmIFullyRegistered();
  const enterSession = useEnterSession();
  const { trackSignUp } = useLoginAnalytics();
  const { successNotification } = useNotification();

  return {
    /** Gives the account's tokens, where it has some already. Rejects when the registration fails. */
    signUp: async (values: RegisterUserInput, holds: Holds) => {
      const input = toRegisterInput(values, await getDeviceFingerprint());
      const { pair } = await register(input, holds);
      if (pair && holds()) trackSignUp(pair.token);
      return pair;
    },
    enterOnceKnown: async (pair: AuthToken, holds: Holds) => {
      await waitUntilKnown(pair, holds);
      if (await enterSession(pair, holds)) successNotification('signup:successfulSignUp');
    },
  };
};

import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { SignInAttempt } from '../session/useSignInAttempt';
import type { SecondStep } from '../two-factor/readSignInAnswer';
import { useTwoFactorModalState } from '../two-factor/useTwoFactorModalState';
import type { LoginValues } from './LoginSchema';

type Options = {
  attempt: SignInAttempt;
  login: (values: LoginValues) => Promise<SecondStep | undefined>;
  watch: (name: keyof LoginValues) => string;
};

/** The press of the login button, and the second step that may follow. */
export const useLoginFlow = ({ attempt, login, watch }: Options) => {
  const { openSecondStep, ...step } = useTwoFactorModalState(attempt);
  const { successNotification } = useNotification();

  const signIn = async () => {
    const secondStep = await login({ email: watch('email').toLowerCase(), password: watch('password') });
    if (secondStep) openSecondStep(secondStep);
    return secondStep;
  };
  return {
    ...step,
    onLoginPress: signIn,
    onCodeSpent: async () => {
      if (await signIn()) successNotification('login:2faModal.verificationCodeResendCodeSuccess');
    },
  };
};

import type { SecondStep } from '../two-factor/readSignInAnswer';
import { useTwoFactorModalState } from '../two-factor/useTwoFactorModalState';
import type { LoginValues } from './LoginSchema';

type Options = {
  login: (values: LoginValues) => Promise<SecondStep | undefined>;
  watch: (name: keyof LoginValues) => string;
};

/** The press of the login button, and the second step that may follow. */
export const useLoginFlow = ({ login, watch }: Options) => {
  const { openSecondStep, ...step } = useTwoFactorModalState();
  return {
    ...step,
    onLoginPress: async () => {
      const secondStep = await login({ email: watch('email').toLowerCase(), password: watch('password') });
      if (secondStep) openSecondStep(secondStep);
    },
  };
};

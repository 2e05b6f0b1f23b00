import { createContext, useContext } from 'react';
import type { SignInAttempt } from '../session/useSignInAttempt';
import type { SocialSignupParams } from '../social/SocialSignupParams';
import type { SignupForm } from './useSignupForm';

export const SignupMode = { Traditional: 'Traditional', Social: 'Social' } as const;
export type SignupMode = (typeof SignupMode)[keyof typeof SignupMode];

type Signup = {
  /** One form for all steps. */
  form: SignupForm;
  signupMode: SignupMode;
  /** Registers the user. Calls back when they have to confirm their address before they can sign in. */
  onSignup: (
    attempt: Pick<SignInAttempt, 'begin' | 'end'>,
    onActivationSent: (email: string) => void,
  ) => Promise<void>;
  /** The server has turned the last attempt down. */
  isRefused: boolean;
  /** Signs up with a social account from now on. */
  setDefaults: (account: SocialSignupParams) => void;
  /** Signs up with a password from now on, whatever account was begun with before. */
  forgetSocialAccount: () => void;
};

export const SignupContext = createContext<Signup | undefined>(undefined);

export const useSignupContext = () => {
  const signup = useContext(SignupContext);
  if (!signup) throw new Error('Missing SignupContext');
  return signup;
};

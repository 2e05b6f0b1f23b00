import { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import { marketplace } from '@/sites';
import { AUTH_ROUTE } from './routes';

/** Where the sign-up begins. A social account without a user is asked first whether it wants one. */
export const setInitialSignupStep = (isSignupFromSocialLogin = false) => {
  if (isSignupFromSocialLogin) return AUTH_ROUTE.AccountCreationWarning;
  return marketplace.signupOptionalSteps.includes(SignupOptionalSteps.UserIntentSelection)
    ? AUTH_ROUTE.SelectUserIntent
    : AUTH_ROUTE.SelectAccountType;
};

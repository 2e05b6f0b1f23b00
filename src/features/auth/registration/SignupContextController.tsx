import { type PropsWithChildren, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { isRefusal } from '@/services/graphql/serverErrors';
import { UserSocialType } from '@/shared-common/enums/UserSocialType';
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import type { AuthParams } from '../authParams';
import type { Holds, SignInAttempt } from '../session/useSignInAttempt';
import type { SocialSignupParams } from '../social/SocialSignupParams';
import { sendAuthSuccessSeenAmplitudeEvent, sendSignupSubmittedAmplitudeEvent } from '../tracking/authEvents';
import { AmplitudeAuthSuccessMethod, AmplitudeAuthSuccessRoute } from '../tracking/authPlan';
import { clearAppleUserName } from './appleUserName';
import { SignupContext, SignupMode } from './SignupContext';
import { useSignup } from './useSignup';
import { useSignupForm } from './useSignupForm';

/** Holds what the steps of a sign-up have in common, for as long as the auth stack is open. */
export const SignupContextController = ({ children }: PropsWithChildren) => {
  const opening = useUnwrapParams<{ params: AuthParams }>();
  const [signupMode, setSignupMode] = useState<SignupMode>(SignupMode.Traditional);
  const [isRefused, setIsRefused] = useState(false);
  const form = useSignupForm();
  const { signUp, enterOnceKnown } = useSignup();
  const { graphqlErrorNotification } = useNotification();

  const report = ({ socialType, receiveNewsletter, zizaRevoPromotions }: RegisterUserInput) => {
    sendSignupSubmittedAmplitudeEvent({
      signupForm: { newsletter: receiveNewsletter, partners: Boolean(zizaRevoPromotions) },
      loginMethod: socialType ?? 'Email',
      ostrell_source: opening.params?.ostrell_source,
    });
    sendAuthSuccessSeenAmplitudeEvent({
      loginMethod: socialType ? AmplitudeAuthSuccessMethod.Social : AmplitudeAuthSuccessMethod.Password,
      authRoute: AmplitudeAuthSuccessRoute.Signup,
    });
  };

  const register = async (values: RegisterUserInput, holds: Holds) => {
    const pair = await signUp(values, holds);
    if (!holds()) return;
    if (signupMode === SignupMode.Social && !pair) throw new Error('The registration gave no tokens');
    report(values);
    if (values.socialType === UserSocialType.Apple) await clearAppleUserName();
    if (signupMode === SignupMode.Social && pair) await enterOnceKnown(pair, holds);
  };

  const signup = {
    form,
    signupMode,
    isRefused,
    onSignup: (
      { begin, end }: Pick<SignInAttempt, 'begin' | 'end'>,
      onActivationSent: (email: string) => void,
    ) => {
      Keyboard.dismiss();
      return form.handleSubmit(async (values) => {
        const holds = begin();
        const email = values.email ?? '';
        try {
          await register(values, holds);
          if (!holds()) return;
          if (signupMode === SignupMode.Traditional) {
            onActivationSent(email);
            // The stack stays open, and whoever signs up next must not find this password.
            form.reset();
          }
        } catch (failure) {
          if (!holds()) return;
          graphqlErrorNotification(failure);
          setIsRefused(isRefusal(failure));
        }
        end();
      })();
    },
    setDefaults: ({ socialType, email, firstName, lastName, accessToken }: SocialSignupParams) => {
      const defaults = { socialType, email, firstName, lastName, socialAccessToken: accessToken };
      for (const name of Object.keys(defaults) as (keyof typeof defaults)[]) {
        form.register(name);
        form.setValue(name, defaults[name]);
      }
      // What was wrong with an address and a password typed before counts no more.
      form.clearErrors();
      setIsRefused(false);
      setSignupMode(SignupMode.Social);
    },
    forgetSocialAccount: () => {
      form.unregister(['socialType', 'socialAccessToken'], { keepValue: false });
      setSignupMode(SignupMode.Traditional);
    },
  };

  return <SignupContext value={signup}>{children}</SignupContext>;
};

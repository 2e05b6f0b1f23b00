import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useRegisterUserWithTokenAndSocialMutation } from '../auth.generated';
import type { AccountField } from '../registration/accountFieldsOf';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { readTokenPair } from '../two-factor/readSignInAnswer';
import type { CodeSignUpParams } from './codeParams';
import { NameSchema } from './NameSchema';

type Values = Partial<Record<AccountField, string>> & {
  firstName: string;
  lastName: string;
  receiveNewsletter?: boolean;
};

const resolver = validationResolverFactory<Values, { type: UserTypeEnum }>(NameSchema);

/** Makes an account for the address that the registration token stands for, and signs in. */
export const useOtpSignup = ({
  registrationToken,
  selectedIntent: userIntent,
  selectedType: type = UserTypeEnum.Individual,
}: CodeSignUpParams) => {
  const { begin, end, isRunning } = useSignInAttempt();
  const completeSignIn = useCompleteSignIn();
  const { errorNotification, graphqlErrorNotification } = useNotification();
  const [register] = useRegisterUserWithTokenAndSocialMutation({ onError: () => {} });
  const form = useForm<Values, { type: UserTypeEnum }>({
    resolver,
    mode: 'onChange',
    context: { type },
    shouldFocusError: false,
  });

  const submit = async ({ firstName, lastName, receiveNewsletter = false, ...ofType }: Values) => {
    const input = {
      ...Object.fromEntries(Object.entries(ofType).filter(([, value]) => value)),
      registrationToken,
      firstName,
      lastName,
      type,
      receiveNewsletter,
      ...(userIntent && { userIntent }),
    };
    const holds = begin();
    const { data, error } = await register({ variables: { input } });
    if (!holds()) return;
    const pair = readTokenPair(data?.registerUserWithTokenAndSocial ?? {});
    if (error) {
      graphqlErrorNotification(error);
    } else if (pair) {
      const signupForm = { newsletter: receiveNewsletter, partners: false };
      await completeSignIn({ pair, holds, successMethod: AmplitudeAuthSuccessMethod.Otp, signupForm });
    } else {
      errorNotification('common:unknownError');
    }
    if (holds()) end();
  };

  // Until the session has begun: the token is good for one account.
  return { form, isSubmitting: isRunning, onSubmit: form.handleSubmit(submit) };
};

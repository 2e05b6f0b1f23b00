import { StackActions, useNavigation } from '@react-navigation/native';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { AUTH_ROUTE } from '@/navigation/routes';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useRegisterUserWithTokenAndSocialMutation } from '../auth.generated';
import type { AccountField } from '../registration/accountFieldsOf';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { readTokenPair } from '../two-factor/readSignInAnswer';
import { useSpentCode } from '../two-factor/useSpentCode';
import type { CodeParams, CodeSignUpParams } from './codeParams';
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
  const navigation = useNavigation();
  const { begin, end, isRunning } = useSignInAttempt();
  const watchToken = useSpentCode();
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
    const isSpent = watchToken(registrationToken);
    const { data, error } = await register({ variables: { input } });
    if (!holds()) return;
    const pair = readTokenPair(data?.registerUserWithTokenAndSocial ?? {});
    if (error && isSpent(error)) {
      // The account may exist by now: a new code signs in to it.
      const params: Partial<CodeParams> = { spentToken: registrationToken };
      navigation.dispatch(StackActions.popTo(AUTH_ROUTE.OtpVerification, params, { merge: true }));
    } else if (error) {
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

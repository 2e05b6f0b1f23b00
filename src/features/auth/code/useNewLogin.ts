import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { AUTH_ROUTE } from '@/navigation/routes';
import { useLoginWithOtpMutation } from '../auth.generated';
import type { AuthParams } from '../authParams';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { sendAuthScreenSeenAmplitudeEvent } from '../tracking/authEvents';
import type { CodeParams } from './codeParams';
import type { EmailValues } from './EmailSchema';

type Options = AuthParams & { form: Pick<UseFormReturn<EmailValues>, 'handleSubmit'> };

/** Has a code sent to the address, and opens the screen that takes it. */
export const useNewLogin = ({ form, ostrell_source, previousRoute, optionalParams }: Options) => {
  const navigation = useNavigation();
  const { errorNotification, graphqlErrorNotification } = useNotification();
  const { begin, end, isRunning } = useSignInAttempt();
  const [loginWithOtp] = useLoginWithOtpMutation({ onError: () => {} });

  useEffect(() => {
    sendAuthScreenSeenAmplitudeEvent({ ostrell_source });
  }, [ostrell_source]);

  const sendCode = async ({ email }: EmailValues) => {
    const holds = begin();
    const { data, error } = await loginWithOtp({ variables: { email } });
    if (!holds()) return;
    end();
    if (error) return graphqlErrorNotification(error);
    const otpVerificationToken = data?.loginWithOtp?.otpVerificationToken;
    if (!otpVerificationToken) return errorNotification('common:unknownError');
    const params: CodeParams = { email, otpVerificationToken, ostrell_source, previousRoute, optionalParams };
    navigation.navigate(AUTH_ROUTE.OtpVerification, params);
  };

  return { onContinue: form.handleSubmit(sendCode), isSubmitting: isRunning };
};

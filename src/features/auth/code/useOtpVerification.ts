import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { setUnauthorized } from '@/services/session/authState';
import { CODE_LENGTH } from '@/shared-common/codeLength';
import { marketplace } from '@/sites';
import { useLoginWithOtpMutation, useVerifyAuthOtpCodeMutation } from '../auth.generated';
import { useAuthDispatch } from '../session/useAuthDispatch';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { trackUserIntentProperty } from '../tracking/userProperties';
import { useTwoFactorModalState } from '../two-factor/useTwoFactorModalState';
import type { CodeParams } from './codeParams';
import {
  sendOtpScreenViewedAmplitudeEvent,
  sendOtpSubmittedAmplitudeEvent,
  sendOtpVerifiedAmplitudeEvent,
} from './otpEvents';
import { type CodeOutcome, readCodeOutcome } from './readCodeOutcome';

export const OTP_DIGIT_COUNT = CODE_LENGTH;

/** Has the code checked and goes where the answer leads. */
export const useOtpVerification = ({ email, otpVerificationToken, ...journey }: CodeParams) => {
  const navigation = useNavigation();
  const dispatch = useAuthDispatch();
  const completeSignIn = useCompleteSignIn();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();
  const { openSecondStep, ...secondStep } = useTwoFactorModalState();
  const [requestToken, setRequestToken] = useState(otpVerificationToken);
  const form = useForm<{ otpCode: string }>({ mode: 'onChange', defaultValues: { otpCode: '' } });
  const options = { onError: graphqlErrorNotification };
  const [verify] = useVerifyAuthOtpCodeMutation(options);
  const [loginWithOtp, { loading: isResending }] = useLoginWithOtpMutation(options);

  useEffect(() => {
    sendOtpScreenViewedAmplitudeEvent({ auth_route: 'login' });
  }, []);

  const otpCode = form.watch('otpCode') ?? '';
  const isComplete = otpCode.length === OTP_DIGIT_COUNT;

  const follow = async (outcome: CodeOutcome) => {
    if (outcome.kind === 'signedOut') {
      dispatch(setUnauthorized());
      errorNotification('common:unknownError');
    } else if (outcome.kind === 'secondStep') {
      openSecondStep(outcome.step);
    } else if (outcome.kind === 'signedIn') {
      await completeSignIn({ pair: outcome.pair, successMethod: AmplitudeAuthSuccessMethod.Otp });
    } else {
      const { screen, params } = outcome.step;
      if (params.selectedIntent) trackUserIntentProperty(params.selectedIntent);
      navigation.navigate(screen, { ...params, ...journey });
    }
  };

  return {
    ...secondStep,
    form,
    isComplete,
    // Until the session has begun: a code is good for one sign-in.
    isSubmitting: form.formState.isSubmitting,
    isResending,
    onContinue: form.handleSubmit(async () => {
      if (!isComplete) return;
      const input = { otpVerificationToken: requestToken, otpCode };
      const { data, error } = await verify({ variables: { input } });
      const answer = data?.verifyAuthOtpCode ?? {};
      const auth_route = answer.requiresSignup ? 'signup' : 'login';
      sendOtpSubmittedAmplitudeEvent({ auth_route });
      if (error) return;
      const outcome = readCodeOutcome(answer, { ostrell_source: journey.ostrell_source, marketplace });
      if (outcome.kind !== 'signedOut' || answer.requiresSignup)
        sendOtpVerifiedAmplitudeEvent({ auth_route });
      await follow(outcome);
    }),
    onResend: async () => {
      const { data } = await loginWithOtp({ variables: { email } });
      const next = data?.loginWithOtp?.otpVerificationToken;
      if (!next) return;
      setRequestToken(next);
      form.setValue('otpCode', '');
      successNotification('login:2faModal.verificationCodeResendCodeSuccess');
    },
  };
};

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { CODE_LENGTH } from '@/shared-common/codeLength';
import { marketplace } from '@/sites';
import { useLoginWithOtpMutation, useVerifyAuthOtpCodeMutation } from '../auth.generated';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import { type Holds, useSignInAttempt } from '../session/useSignInAttempt';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { trackUserIntentProperty } from '../tracking/userProperties';
import { useSpentCode } from '../two-factor/useSpentCode';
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
export const useOtpVerification = ({ email, otpVerificationToken, spentToken, ...journey }: CodeParams) => {
  const navigation = useNavigation();
  const attempt = useSignInAttempt();
  const completeSignIn = useCompleteSignIn();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();
  const { openSecondStep, ...secondStep } = useTwoFactorModalState(attempt);
  const [requestToken, setRequestToken] = useState(otpVerificationToken);
  const form = useForm<{ otpCode: string }>({ mode: 'onChange', defaultValues: { otpCode: '' } });
  const [verify] = useVerifyAuthOtpCodeMutation({ onError: () => {} });
  const [loginWithOtp, { loading: isResending }] = useLoginWithOtpMutation({
    onError: graphqlErrorNotification,
  });
  const watchCode = useSpentCode();

  useEffect(() => {
    sendOtpScreenViewedAmplitudeEvent({ auth_route: 'login' });
  }, []);

  const otpCode = form.watch('otpCode') ?? '';
  const isComplete = otpCode.length === OTP_DIGIT_COUNT;

  const sendAnother = async () => {
    const { data } = await loginWithOtp({ variables: { email } });
    const next = data?.loginWithOtp?.otpVerificationToken;
    if (!next) return;
    setRequestToken(next);
    form.setValue('otpCode', '');
    successNotification('login:2faModal.verificationCodeResendCodeSuccess');
  };

  const replaceCode = useEffectEvent(sendAnother);
  useEffect(() => {
    if (spentToken) replaceCode();
  }, [spentToken]);

  const follow = async (outcome: CodeOutcome, holds: Holds) => {
    if (outcome.kind === 'signedOut') {
      errorNotification('common:unknownError');
    } else if (outcome.kind === 'secondStep') {
      return openSecondStep(outcome.step);
    } else if (outcome.kind === 'signedIn') {
      await completeSignIn({ pair: outcome.pair, holds, successMethod: AmplitudeAuthSuccessMethod.Otp });
    } else {
      const { screen, params } = outcome.step;
      if (params.selectedIntent) trackUserIntentProperty(params.selectedIntent);
      navigation.navigate(screen, { ...params, ...journey });
    }
    if (holds()) attempt.end();
  };

  return {
    ...secondStep,
    attempt,
    form,
    isComplete,
    // Until the session has begun: a code is good for one sign-in.
    isSubmitting: attempt.isRunning,
    isResending,
    onContinue: form.handleSubmit(async () => {
      if (!isComplete) return;
      const input = { otpVerificationToken: requestToken, otpCode };
      const holds = attempt.begin();
      const isSpent = watchCode(otpCode);
      const { data, error } = await verify({ variables: { input } });
      if (!holds()) return;
      const answer = data?.verifyAuthOtpCode ?? {};
      const auth_route = answer.requiresSignup ? 'signup' : 'login';
      sendOtpSubmittedAmplitudeEvent({ auth_route });
      if (error) {
        if (isSpent(error)) await sendAnother();
        else graphqlErrorNotification(error);
        if (holds()) attempt.end();
        return;
      }
      const outcome = readCodeOutcome(answer, { ostrell_source: journey.ostrell_source, marketplace });
      if (outcome.kind !== 'signedOut' || answer.requiresSignup)
        sendOtpVerifiedAmplitudeEvent({ auth_route });
      await follow(outcome, holds);
    }),
    onResend: sendAnother,
    /** Of the second step. */
    onCodeSpent: async () => {
      attempt.end();
      await sendAnother();
    },
  };
};

import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useResend2FaCodeMutation, useVerify2faCodeMutation } from '@/services/session/session.generated';
import { AuthError } from '@/services/session/sessionErrors';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import type { SignInAttempt } from '../session/useSignInAttempt';
import type { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { readTokenPair } from './readSignInAnswer';
import { useSpentCode } from './useSpentCode';
import type { TwoFactorValues } from './Verify2FACodeSchema';

type Options = {
  attempt: SignInAttempt;
  twoFactorAuthenticationToken: string;
  originatingMethod: AmplitudeAuthSuccessMethod;
  /** The code was right: the step closes before the session begins. */
  onCompleted: () => void;
  /** Only a sign-in from its beginning gives another code. */
  onCodeSpent: () => Promise<void>;
};

/** Exchanges the code of the second step for a session, and asks for another code. */
export const useTwoFactorAuthentication = ({
  attempt: { begin, end },
  twoFactorAuthenticationToken: twoFAVerificationToken,
  originatingMethod,
  onCompleted,
  onCodeSpent,
}: Options) => {
  const completeSignIn = useCompleteSignIn();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();
  const [verify, { loading, reset }] = useVerify2faCodeMutation();
  const [resend, { loading: resendLoading }] = useResend2FaCodeMutation({
    onError: graphqlErrorNotification,
  });
  const watchCode = useSpentCode();

  return {
    loading,
    resendLoading,
    /** A check that was left no longer keeps the button busy. */
    forgetCheck: reset,
    /** Gives whether the person is signed in. Fails when the server takes the code but gives no tokens. */
    onSubmit: async ({ twoFactorAuthenticationCode: twoFAOtpCode }: TwoFactorValues) => {
      const holds = begin();
      const isSpent = watchCode(twoFAOtpCode);
      const { data, error } = await verify({
        variables: { input: { twoFAVerificationToken, twoFAOtpCode } },
        onError: () => {},
      });
      if (!holds()) return false;
      if (error) {
        if (isSpent(error)) await onCodeSpent();
        else graphqlErrorNotification(error);
        return false;
      }
      const pair = readTokenPair(data?.verify2FACode ?? {});
      if (!pair) {
        errorNotification('login:2faModal.onVerifyError');
        throw new AuthError('Cannot receive token during 2FA login');
      }
      onCompleted();
      const isSignedIn = await completeSignIn({
        pair,
        holds,
        successMethod: originatingMethod,
        isSecondStep: true,
      });
      if (holds()) end();
      return isSignedIn;
    },
    /** Gives whether a new code is on its way. */
    resendTwoFactorAuthCode: async () => {
      const { data, error } = await resend({ variables: { input: { twoFAVerificationToken } } });
      if (error) return false;
      const isSent = data?.resend2FACode?.isSent === true;
      if (isSent) successNotification('login:2faModal.verificationCodeResendCodeSuccess');
      else errorNotification('common:unknownError');
      return isSent;
    },
  };
};

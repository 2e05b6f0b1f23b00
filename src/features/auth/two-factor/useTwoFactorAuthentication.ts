import { useRef } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { setUnauthorized } from '@/services/session/authState';
import { useResend2FaCodeMutation, useVerify2faCodeMutation } from '@/services/session/session.generated';
import { AuthError } from '@/services/session/sessionErrors';
import { useAuthDispatch } from '../session/useAuthDispatch';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import type { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { readTokenPair } from './readSignInAnswer';
import type { TwoFactorValues } from './Verify2FACodeSchema';

type Options = {
  twoFactorAuthenticationToken: string;
  originatingMethod: AmplitudeAuthSuccessMethod;
  /** The code was right: the step closes before the session begins. */
  onCompleted: () => void;
};

/** Exchanges the code of the second step for a session, and asks for another code. */
export const useTwoFactorAuthentication = ({
  twoFactorAuthenticationToken: twoFAVerificationToken,
  originatingMethod,
  onCompleted,
}: Options) => {
  const dispatch = useAuthDispatch();
  const completeSignIn = useCompleteSignIn();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();
  const [verify, { loading, reset }] = useVerify2faCodeMutation();
  const [resend, { loading: resendLoading }] = useResend2FaCodeMutation({
    onError: graphqlErrorNotification,
  });
  const running = useRef<object>(undefined);

  return {
    loading,
    resendLoading,
    /** Whoever leaves the step stays signed out, also when a check is still running. */
    onDismiss: () => {
      running.current = undefined;
      reset();
    },
    /** Gives whether the person is signed in. Fails when the server takes the code but gives no tokens. */
    onSubmit: async ({ twoFactorAuthenticationCode: twoFAOtpCode }: TwoFactorValues) => {
      const check = { onError: () => {} };
      running.current = check;
      const { data, error } = await verify({
        variables: { input: { twoFAVerificationToken, twoFAOtpCode } },
        ...check,
      });
      if (running.current !== check) return false;
      if (error) {
        graphqlErrorNotification(error);
        return false;
      }
      const pair = readTokenPair(data?.verify2FACode ?? {});
      if (!pair) {
        dispatch(setUnauthorized());
        errorNotification('login:2faModal.onVerifyError');
        throw new AuthError('Cannot receive token during 2FA login');
      }
      onCompleted();
      return completeSignIn({ pair, successMethod: originatingMethod, isSecondStep: true });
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

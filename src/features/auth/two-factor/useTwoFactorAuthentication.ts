import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { setUnauthorized } from '@/services/session/authState';
import { AuthError } from '@/services/session/errors';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { useResend2FaCodeMutation, useVerify2faCodeMutation } from '@/services/session/session.generated';
import type { AuthParams } from '../authParams';
import { AuthMethod, lastAuthMethodStorage } from '../last-method/lastAuthMethodStorage';
import { useAuthDispatch } from '../session/useAuthDispatch';
import { useEnterSession } from '../session/useEnterSession';
import { sendAuthSuccessSeenAmplitudeEvent, sendLoginSubmittedAmplitudeEvent } from '../tracking/authEvents';
import { type AmplitudeAuthSuccessMethod, AmplitudeAuthSuccessRoute } from '../tracking/authPlan';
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
  const { ostrell_source } = useUnwrapParams<AuthParams>();
  const dispatch = useAuthDispatch();
  const enterSession = useEnterSession();
  const { successNotification, errorNotification, graphqlErrorNotification } = useNotification();
  const [verify, { loading }] = useVerify2faCodeMutation({ onError: graphqlErrorNotification });
  const [resend, { loading: resendLoading }] = useResend2FaCodeMutation({
    onError: graphqlErrorNotification,
  });

  const enter = async (pair: AuthToken) => {
    if (!(await enterSession(pair))) return false;
    successNotification('login:welcomeBack');
    await lastAuthMethodStorage.setItem(AuthMethod.Email);
    sendLoginSubmittedAmplitudeEvent({ loginMethod: 'Email', ostrell_source });
    sendAuthSuccessSeenAmplitudeEvent({
      loginMethod: originatingMethod,
      authRoute: AmplitudeAuthSuccessRoute.Login,
    });
    return true;
  };

  return {
    loading,
    resendLoading,
    /** Gives whether the person is signed in. Fails when the server admits them without tokens. */
    onSubmit: async ({ twoFactorAuthenticationCode: twoFAOtpCode }: TwoFactorValues) => {
      const { data, error } = await verify({
        variables: { input: { twoFAVerificationToken, twoFAOtpCode } },
      });
      if (error) return false;
      const pair = readTokenPair(data?.verify2FACode ?? {});
      if (!pair) {
        dispatch(setUnauthorized());
        errorNotification('login:2faModal.onVerifyError');
        throw new AuthError('Cannot receive token during 2FA login');
      }
      onCompleted();
      return enter(pair);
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

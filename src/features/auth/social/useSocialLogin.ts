/*
 * Trades a provider's access token for the server's answer and follows one of three ways: to the
 * sign-up when the account has no user, into the session when there are tokens, or to an error
 * message. Failed requests aren't caught, so the caller has to tell of them.
 */
import { useNavigation } from '@react-navigation/native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { setInitialSignupStep } from '@/navigation/setInitialSignupStep';
import { useLoginWithSocialMutation } from '@/services/session/session.generated';
import { useCompleteSignIn } from '../session/useCompleteSignIn';
import type { Holds } from '../session/useSignInAttempt';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { readTokenPair } from '../two-factor/readSignInAnswer';
import type { SocialSignupParams } from './SocialSignupParams';

type Options = { isSignupFromSocialLogin?: boolean };

/** Signs in with a provider's account, or opens the sign-up for one that has no user yet. */
export const useSocialLogin = ({ isSignupFromSocialLogin = false }: Options = {}) => {
  const navigation = useNavigation();
  const [loginWithSocial] = useLoginWithSocialMutation();
  const completeSignIn = useCompleteSignIn();
  const { errorNotification } = useNotification();

  return {
    /** Rejects when the request fails. */
    handleSocialLogin: async (account: SocialSignupParams, holds: Holds) => {
      const { accessToken: accessKey, socialType } = account;
      const { data } = await loginWithSocial({ variables: { accessKey, type: socialType } });
      // The screen may have been left during the request; a late answer must neither navigate nor
      // show anything.
      if (!holds()) return;
      const answer = data?.loginWithSocial ?? {};
      if (answer.requiresSignup) {
        // The account travels as the route's params, from which the first sign-up step takes its
        // defaults.
        navigation.navigate(setInitialSignupStep(isSignupFromSocialLogin), account);
        return;
      }
      const pair = readTokenPair(answer);
      if (pair) {
        const successMethod = AmplitudeAuthSuccessMethod.Social;
        // Its result can be ignored, as a session that didn't begin has been explained already.
        await completeSignIn({ pair, holds, successMethod, loginMethod: socialType });
      } else {
        errorNotification('common:loginWithSocialError');
      }
    },
  };
};

import { GTMEventType } from '@/services/analytics/GTMEventType';
import { useAnalytics } from '@/services/analytics/useAnalytics';
import { describeError } from '@/services/logger/describeError';
import { logger } from '@/services/logger/logger';
import { decodeJwtToken } from '@/services/session/userFromToken';
import type { UserSocialType } from '@/shared-common/enums/UserSocialType';

type User = { userId?: string; userEmail?: string };
type Login = User & { type: UserSocialType | 'EMAIL' };

export const makeLoginEvent = ({ type, userId, userEmail }: Login) => ({
  event: GTMEventType.Login,
  user_id: userId,
  user_email: userEmail,
  login_type: type,
});

export const makeSignUpEvent = ({ userId, userEmail }: User) => ({
  event: GTMEventType.SignUp,
  user_id: userId,
  user_email: userEmail,
});

type TagEvent = ReturnType<typeof makeLoginEvent | typeof makeSignUpEvent>;

/** Tells the marketing tags who signed in or up. A failure is recorded and goes no further. */
export const useLoginAnalytics = () => {
  const { track } = useAnalytics();

  const send = async (accessToken: string, makeEvent: (user: User) => TagEvent) => {
    const claims = decodeJwtToken(accessToken);
    if (!claims) throw new Error('No access token');
    const { event, ...properties } = makeEvent({ userId: claims.id, userEmail: claims.email });
    await track(event, properties);
  };

  return {
    trackLogin: ({ accessToken, type }: { accessToken: string; type: Login['type'] }) => {
      send(accessToken, (user) => makeLoginEvent({ ...user, type })).catch((failure) =>
        logger.recordError(
          new Error(`Login Tracking Error: ${describeError(failure)}`),
          'LoginTrackingError',
        ),
      );
    },
    trackSignUp: (accessToken: string) => {
      send(accessToken, makeSignUpEvent).catch((failure) =>
        logger.recordError(
          new Error(`Sign Up Tracking Error: ${describeError(failure)}`),
          'SignUpTrackingError',
        ),
      );
    },
  };
};

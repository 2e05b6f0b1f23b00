import { GTMEventType } from '@/services/analytics/GTMEventType';
import { useAnalytics } from '@/services/analytics/useAnalytics';
import { logger } from '@/services/logger/logger';
import { decodeJwtToken } from '@/services/session/userFromToken';
import type { UserSocialType } from '@/shared-common/enums/UserSocialType';

type LoginType = UserSocialType | 'EMAIL';
type Login = { type: LoginType; userId?: string; userEmail?: string };

export const makeLoginEvent = ({ type, userId, userEmail }: Login) => ({
  event: GTMEventType.Login,
  user_id: userId,
  user_email: userEmail,
  login_type: type,
});

/** Tells the marketing tags who signed in. A failure is recorded and goes no further. */
export const useLoginAnalytics = () => {
  const { track } = useAnalytics();
  const send = async (accessToken: string, type: LoginType) => {
    const claims = decodeJwtToken(accessToken);
    if (!claims) throw new Error('No access token');
    const { event, ...properties } = makeLoginEvent({ type, userId: claims.id, userEmail: claims.email });
    await track(event, properties);
  };
  return ({ accessToken, type }: { accessToken: string; type: LoginType }) => {
    send(accessToken, type).catch((failure) => recordTrackingError('Login', failure));
  };
};

export const recordTrackingError = (step: 'Login' | 'Sign Up', failure: unknown) => {
  const message = failure instanceof Error ? failure.message : String(failure);
  logger.recordError(
    new Error(`${step} Tracking Error: ${message}`),
    `${step.replace(' ', '')}TrackingError`,
  );
};

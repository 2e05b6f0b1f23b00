import { amplitude } from '@/services/analytics/amplitude';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { getUserFromToken } from '@/services/session/userFromToken';
import { customerIOManager } from './CustomerIOManager';

type TokenUser = { id?: string; email?: string };

export const reidentifyUser = async (user: TokenUser | undefined) => {
  const { id, email } = user ?? {};
  if (!id || !email) return;
  await customerIOManager.identifyIfNeeded({
    id,
    email,
    onTokenRegistrationSuccess: (token) => amplitude.notificationTokenRegistered({ Token: token }),
    onTokenRegistrationError: ({ message }) =>
      amplitude.notificationTokenRegistrationFailed({ 'Error Reason': message }),
  });
};

/** For those who don't wait. A failed identification isn't remembered, so the next occasion tries again. */
export const identifyTokenUser = () => {
  const { token } = MobileAuthTokenStorage.getInstance().getAuthToken() ?? {};
  reidentifyUser(getUserFromToken(token)).catch(() => {});
};

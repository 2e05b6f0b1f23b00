import { useEffect, useEffectEvent } from 'react';
import { useRedirect } from '@/navigation/useRedirect';
import { logger } from '@/services/logger/logger';
import { setAccessRevokeHandler } from '@/services/session/revokeHandler';
import { useLogout } from '@/services/session/useLogout';

/** While mounted, a person whose account is closed or blocked is led out of the app's signed-in part. */
export const AccessRevokeHandler = () => {
  const logout = useLogout();
  const { welcomePageRedirect } = useRedirect();

  const leave = useEffectEvent(async () => {
    try {
      await logout({ isByHand: false });
    } catch (error) {
      logger.recordError(new Error(`Failed to perform logout: ${String(error)}`), 'LogoutError');
    }
    welcomePageRedirect({ resetRoutes: true });
  });

  useEffect(() => {
    setAccessRevokeHandler(() => leave());
    return () => setAccessRevokeHandler(undefined);
  }, []);

  return null;
};

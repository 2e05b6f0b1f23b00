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
    const left = logout();
    // At once: the end can take seconds, and somebody may be signing in again by then.
    welcomePageRedirect({ resetRoutes: true });
    try {
      await left;
    } catch (error) {
      logger.recordError(new Error(`Failed to perform logout: ${String(error)}`), 'LogoutError');
    }
  });

  useEffect(() => {
    setAccessRevokeHandler(() => leave());
    return () => setAccessRevokeHandler(undefined);
  }, []);

  return null;
};

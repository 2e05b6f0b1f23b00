import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useRedirect } from '@/navigation/useRedirect';
import { logger } from '@/services/logger/logger';
import { useLogout } from '@/services/session/useLogout';
import { useCloseMyAccountMutation } from '@/services/user/user.generated';

/** Closes the account, signs out and leaves nothing but the welcome screen. */
export const useMyAccountProfileCloseAccount = ({ hide }: { hide: () => void }) => {
  const notification = useNotification();
  const logout = useLogout();
  const { welcomePageRedirect } = useRedirect();
  const [execute, { loading }] = useCloseMyAccountMutation({
    onError: (error) => {
      hide();
      notification.graphqlErrorNotification(error);
    },
    onCompleted: ({ closeMyAccount }) => {
      if (!closeMyAccount) {
        notification.errorNotification('common:unknownErrorMobile');
        return;
      }
      logout().catch((error) => logger.recordError(error, 'LogoutError'));
      hide();
      welcomePageRedirect({ resetRoutes: true });
    },
  });
  return { closeMyAccount: () => execute(), loading };
};

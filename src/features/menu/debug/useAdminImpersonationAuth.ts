import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { logger } from '@/services/logger/logger';
import { startSession } from '@/services/session/startSession';
import { useVerifyAdminImpersonationTokenMutation } from './debug.generated';

/** Nobody gets new tokens for another person's session: it ends with its first one. */
const NO_REFRESH_TOKEN = 'impersonation';

/** Signs a tester in as another person, by a token that an administrator issued. */
export const useAdminImpersonationAuth = () => {
  const navigation = useNavigation();
  const [impToken, setImpToken] = useState<string>();
  const [verify] = useVerifyAdminImpersonationTokenMutation();

  const become = async (impersonationToken: string) => {
    const { data } = await verify({ variables: { token: impersonationToken } });
    const token = data?.verifyAdminImpersonationToken?.accessToken?.token;
    if (!token) return;
    await startSession({ token, refreshToken: NO_REFRESH_TOKEN });
    navigation.reset({
      index: 0,
      routes: [{ name: ROOT_ROUTE.MainApp, params: { screen: TAB_ROUTE.MyAccount } }],
    });
  };

  return {
    impToken,
    setImpToken,
    /** Never rejects: a failure is recorded. */
    processAdminImpersonationToken: async (token: string) => {
      if (!token) return;
      await become(token).catch((error) => logger.recordError(error, 'AdminImpersonationAuthError'));
    },
  };
};

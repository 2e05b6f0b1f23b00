import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useRedirect } from '@/navigation/useRedirect';
import { logger } from '@/services/logger/logger';
import { useAuth } from '@/services/session/useAuth';
import { useLogout } from '@/services/session/useLogout';
import { useUserFromToken } from '@/services/session/userFromToken';
import { UserStateContext } from '@/services/user/userContexts';
import { t } from '@/translations/i18n';

/** Leads to the sign-in. While another account is signed in, that would lead on to its app: it is left first. */
export const LoginAfterActivation = ({ openLogin }: { openLogin: () => void }) => {
  const { isAuthorized } = useAuth();
  const { user } = useContext(UserStateContext);
  const claims = useUserFromToken();
  const email = user?.contactDetails?.email ?? claims?.email;
  const [leftEmail, setLeftEmail] = useState<string>();
  const isSwitching = leftEmail !== undefined;
  const logout = useLogout();
  const { mainPageRedirectResetRouting } = useRedirect();

  const switchAccount = () => {
    setLeftEmail(email ?? '');
    logout().catch((error) => logger.recordError(error, 'LogoutError'));
  };
  const goOn = useEffectEvent(openLogin);
  useEffect(() => {
    if (isSwitching && !isAuthorized) goOn();
  }, [isSwitching, isAuthorized]);

  if (!isAuthorized && !isSwitching) {
    return (
      <Button size="large" className="w-full" onPress={openLogin}>
        {t('signup:logIn')}
      </Button>
    );
  }
  return (
    <>
      <TextPStandard className="text-center">
        {t('signup:signedInAs', { email: leftEmail ?? email })}
      </TextPStandard>
      <Button size="large" className="w-full" loading={isSwitching} onPress={switchAccount}>
        {t('signup:switchAccount')}
      </Button>
      <BaseLink text={t('signup:goToHomepage')} onPress={mainPageRedirectResetRouting} />
    </>
  );
};

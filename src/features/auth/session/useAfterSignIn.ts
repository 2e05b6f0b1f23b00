import { useEffect, useEffectEvent, useState } from 'react';
import { useOnBoardingShown } from '@/features/onboarding/useOnBoardingShown';
import { useRedirect } from '@/navigation/useRedirect';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { logger } from '@/services/logger/logger';
import { useAuth } from '@/services/session/useAuth';
import type { AuthParams } from '../authParams';
import { usePushNotificationAlert } from './askForNotificationsAfterSignIn';

/** The mounted screens that lead on after a sign-in, in the order in which they were opened. */
const screens: symbol[] = [];

type Options = {
  asksForNotifications?: boolean;
  /** The screen also opens at a sign-out, a moment before that has ended. */
  isShownAtSignOut?: boolean;
};

/** Leads back to where the way began, once someone is signed in. Of several screens only the topmost does. */
export const useAfterSignIn = ({ asksForNotifications = true, isShownAtSignOut = false }: Options = {}) => {
  const [screen] = useState(() => Symbol('screen'));
  const { isAuthorized } = useAuth();
  const [mayLeadOn, setMayLeadOn] = useState(!isShownAtSignOut || !isAuthorized);
  if (!mayLeadOn && !isAuthorized) setMayLeadOn(true);
  const { previousRoute, optionalParams } = useUnwrapParams<AuthParams>();
  const { requestPermissionAlert } = usePushNotificationAlert();
  const { setShownOnBoardingPage } = useOnBoardingShown();
  const { mainPageRedirectResetRouting, redirectToPreviousPageAfterAuth } = useRedirect();

  const leadOn = useEffectEvent(() => {
    if (asksForNotifications) {
      requestPermissionAlert().catch((error) => logger.recordError(error, 'PushNotificationAlertError'));
    }
    setShownOnBoardingPage();
    if (previousRoute) redirectToPreviousPageAfterAuth(previousRoute, optionalParams);
    else mainPageRedirectResetRouting();
  });

  useEffect(() => {
    screens.push(screen);
    return () => {
      screens.splice(screens.indexOf(screen), 1);
    };
  }, [screen]);

  useEffect(() => {
    if (isAuthorized && mayLeadOn && screens.at(-1) === screen) leadOn();
  }, [isAuthorized, mayLeadOn, screen]);
};

import { useEffect, useEffectEvent } from 'react';
import { appPackageManifest } from '@/config/appPackageManifest';
import { keyValueStore } from '@/platform/keyValueStore';
import { marketingMessages } from '@/platform/marketingMessages';
import { logger } from '@/services/logger/logger';
import { useRequestPushNotifications } from '@/services/permissions/useRequestPushNotifications';
import { useAuth } from '@/services/session/useAuth';
import { isNewerVersion } from './device-registration/isNewerVersion';

const MOBILE_VALID_VERSION = 'MOBILE_VALID_VERSION';

/** Asks for notifications again after an update, where they aren't allowed yet. */
export const usePermissionAlert = () => {
  const { isAuthorized } = useAuth();
  const requestPushNotifications = useRequestPushNotifications();

  const ask = useEffectEvent(async () => {
    const { version } = appPackageManifest;
    const lastVersion = await keyValueStore.getItem(MOBILE_VALID_VERSION);
    await keyValueStore.setItem(MOBILE_VALID_VERSION, version);
    if (!lastVersion || !isNewerVersion(version, lastVersion)) return;
    if ((await marketingMessages.getPushPermissionStatus()) !== 'granted') await requestPushNotifications();
  });

  useEffect(() => {
    if (isAuthorized) ask().catch((error) => logger.recordError(error, 'PermissionAlertError'));
  }, [isAuthorized]);
};

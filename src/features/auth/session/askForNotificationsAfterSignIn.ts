/*
 * Asks for permission to push notifications and reads the resulting status, which decides whether
 * an alert with a button to the settings appears. Nothing is caught here, so a failed request
 * rejects for the caller to handle.
 */
import { marketingMessages } from '@/platform/marketingMessages';
import { openSettings } from '@/platform/openSettings';
import { showAlert } from '@/platform/showAlert';
import { useRequestPushNotifications } from '@/services/permissions/useRequestPushNotifications';
import { t } from '@/translations/i18n';

const showWayToSettings = () =>
  showAlert(t('common:notifications.permission.title'), t('common:notifications.permission.message'), [
    { text: t('common:cancel'), style: 'cancel' },
    { text: t('common:notifications.permission.goToSettings'), onPress: openSettings },
  ]);

/** Asks for push notifications; who has refused them before is shown the way to the settings. */
export const usePushNotificationAlert = () => {
  const requestPushNotifications = useRequestPushNotifications();
  return {
    requestPermissionAlert: async () => {
      await requestPushNotifications();
      // Read after the request, so that the status takes in the answer just given.
      const status = await marketingMessages.getPushPermissionStatus();
      if (status === 'denied') showWayToSettings();
      if (status !== 'granted') await requestPushNotifications();
    },
  };
};

import type { MessagingService, PushPermissionStatus } from './MessagingService';
import { startIsOver } from './startIsOver';

const statuses: Record<string, PushPermissionStatus> = {
  GRANTED: 'granted',
  DENIED: 'denied',
  NOTDETERMINED: 'notDetermined',
};
const toStatus = (status: string) => statuses[status] ?? 'notDetermined';

const loadKit = () => import('customerio-reactnative');
const loadKitLater = async () => {
  await startIsOver();
  return loadKit();
};

export const messaging: MessagingService = {
  initialize: async ({ cdpApiKey, siteId }) => {
    const { CustomerIO, PushClickBehaviorAndroid } = await loadKitLater();
    await CustomerIO.initialize({
      cdpApiKey,
      migrationSiteId: siteId,
      trackApplicationLifecycleEvents: true,
      autoTrackDeviceAttributes: true,
      inApp: { siteId },
      push: { android: { pushClickBehavior: PushClickBehaviorAndroid.ActivityPreventRestart } },
    });
  },
  identify: async (profile) => (await loadKit()).CustomerIO.identify(profile),
  clearIdentify: async () => (await loadKit()).CustomerIO.clearIdentify(),
  registerDeviceToken: async (token) => (await loadKit()).CustomerIO.registerDeviceToken(token),
  receivePush: async (message, isInBackground) => {
    const { pushMessaging } = (await loadKit()).CustomerIO;
    await (isInBackground
      ? pushMessaging.onBackgroundMessageReceived(message)
      : pushMessaging.onMessageReceived(message));
  },
  getPushPermissionStatus: async () => {
    const { CustomerIO } = await loadKitLater();
    return toStatus(await CustomerIO.pushMessaging.getPushPermissionStatus());
  },
  showPromptForPushNotifications: async (options) => {
    const { CustomerIO } = await loadKit();
    return toStatus(await CustomerIO.pushMessaging.showPromptForPushNotifications(options));
  },
};

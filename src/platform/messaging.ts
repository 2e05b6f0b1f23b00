import { CioPushPermissionStatus, CustomerIO, PushClickBehaviorAndroid } from 'customerio-reactnative';
import type { MessagingService, PushPermissionStatus } from './MessagingService';

const statuses: Record<CioPushPermissionStatus, PushPermissionStatus> = {
  [CioPushPermissionStatus.Granted]: 'granted',
  [CioPushPermissionStatus.Denied]: 'denied',
  [CioPushPermissionStatus.NotDetermined]: 'notDetermined',
};

export const messaging: MessagingService = {
  initialize: ({ cdpApiKey, siteId }) =>
    CustomerIO.initialize({
      cdpApiKey,
      migrationSiteId: siteId,
      trackApplicationLifecycleEvents: true,
      autoTrackDeviceAttributes: true,
      inApp: { siteId },
      push: { android: { pushClickBehavior: PushClickBehaviorAndroid.ActivityPreventRestart } },
    }),
  identify: (profile) => CustomerIO.identify(profile),
  clearIdentify: () => CustomerIO.clearIdentify(),
  registerDeviceToken: (token) => CustomerIO.registerDeviceToken(token),
  getRegisteredDeviceToken: () => CustomerIO.pushMessaging.getRegisteredDeviceToken(),
  getPushPermissionStatus: async () => statuses[await CustomerIO.pushMessaging.getPushPermissionStatus()],
  showPromptForPushNotifications: async (options) =>
    statuses[await CustomerIO.pushMessaging.showPromptForPushNotifications(options)],
};

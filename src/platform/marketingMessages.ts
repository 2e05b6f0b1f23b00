import { PermissionsAndroid, Platform } from 'react-native';
import type {
  MarketingMessageService,
  MarketingMessageSettings,
  PushPermissionStatus,
} from './MarketingMessageService';
import { isSystemAsking, NOTIFICATION_PERMISSION } from './notificationPermission';
import { startIsOver } from './startIsOver';

const statuses: Record<string, PushPermissionStatus> = {
  GRANTED: 'granted',
  DENIED: 'denied',
  NOTDETERMINED: 'notDetermined',
};
const toStatus = (status: string) => statuses[status] ?? 'notDetermined';

const loadKit = () => import('customerio-reactnative');

let settings: MarketingMessageSettings | undefined;
let starting: Promise<void> | undefined;

const startKit = async ({ cdpApiKey, siteId, region }: MarketingMessageSettings) => {
  const { CioRegion, CustomerIO, PushClickBehaviorAndroid } = await loadKit();
  await CustomerIO.initialize({
    cdpApiKey,
    migrationSiteId: siteId,
    region: region === 'EU' ? CioRegion.EU : CioRegion.US,
    trackApplicationLifecycleEvents: true,
    autoTrackDeviceAttributes: true,
    inApp: { siteId },
    push: { android: { pushClickBehavior: PushClickBehaviorAndroid.ActivityPreventRestart } },
  });
};

const started = () => {
  if (settings) starting ??= startKit(settings);
  return starting;
};

export const marketingMessages: MarketingMessageService = {
  initialize: async (given) => {
    settings = given;
    await startIsOver();
    await started();
  },
  identify: async (profile) => (await loadKit()).CustomerIO.identify(profile),
  clearIdentify: async () => (await loadKit()).CustomerIO.clearIdentify(),
  registerDeviceToken: async (token) => (await loadKit()).CustomerIO.registerDeviceToken(token),
  receivePush: async (message, isInBackground) => {
    if (!settings) return;
    // A push may have begun this run, which is over before the app's start would be.
    await started();
    const { pushMessaging } = (await loadKit()).CustomerIO;
    await (isInBackground
      ? pushMessaging.onBackgroundMessageReceived(message)
      : pushMessaging.onMessageReceived(message));
  },
  getPushPermissionStatus: async () => {
    // Android knows it without the kit, which comes long after the first press.
    if (Platform.OS === 'android') {
      const isGranted = !isSystemAsking() || (await PermissionsAndroid.check(NOTIFICATION_PERMISSION));
      return isGranted ? 'granted' : 'denied';
    }
    await startIsOver();
    return toStatus(await (await loadKit()).CustomerIO.pushMessaging.getPushPermissionStatus());
  },
  showPromptForPushNotifications: async (options) => {
    const { CustomerIO } = await loadKit();
    return toStatus(await CustomerIO.pushMessaging.showPromptForPushNotifications(options));
  },
};

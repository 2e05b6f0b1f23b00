import type { MarketingMessageService } from './MarketingMessageService';
import { noteSent } from './sentToServices';

const statuses = { granted: 'granted', denied: 'denied', default: 'notDetermined' } as const;
const keep =
  (operation: string) =>
  async (...values: unknown[]) =>
    noteSent('marketingMessages', operation, ...values);

/** The permission is the browser's own; what the service would get is kept on the page. */
export const marketingMessages: MarketingMessageService = {
  initialize: ({ siteId }) => keep('initialize')({ siteId }),
  identify: keep('identify'),
  clearIdentify: keep('clearIdentify'),
  registerDeviceToken: keep('registerDeviceToken'),
  receivePush: keep('receivePush'),
  getPushPermissionStatus: async () => statuses[Notification.permission],
  showPromptForPushNotifications: async () => statuses[await Notification.requestPermission()],
};

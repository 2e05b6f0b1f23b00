import type { MessagingService } from './MessagingService';
import { keepInOutbox } from './outbox';

const statuses = { granted: 'granted', denied: 'denied', default: 'notDetermined' } as const;
const keep =
  (operation: string) =>
  async (...values: unknown[]) =>
    keepInOutbox('messaging', operation, ...values);

/** The permission is the browser's own; what the service would get is kept on the page. */
export const messaging: MessagingService = {
  initialize: ({ siteId }) => keep('initialize')({ siteId }),
  identify: keep('identify'),
  clearIdentify: keep('clearIdentify'),
  registerDeviceToken: keep('registerDeviceToken'),
  receivePush: keep('receivePush'),
  getPushPermissionStatus: async () => statuses[Notification.permission],
  showPromptForPushNotifications: async () => statuses[await Notification.requestPermission()],
};

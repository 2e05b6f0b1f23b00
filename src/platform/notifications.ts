import notifee, { AndroidImportance, EventType } from '@notifee/react-native';
import type { NotificationService } from './NotificationService';

export const notifications: NotificationService = {
  createChannel: (channel) =>
    notifee.createChannel({ ...channel, importance: AndroidImportance.HIGH, sound: 'default' }),
  display: async ({ title, body, data, channelId, badgeCount }) => {
    await notifee.displayNotification({
      title,
      body,
      data,
      android: {
        channelId,
        // The launcher's icon would be a white blob.
        smallIcon: 'ic_notification',
        // Before Android 8 no channel brings one.
        sound: 'default',
        pressAction: { id: 'default' },
      },
      ios: { sound: 'default', ...(badgeCount !== undefined && { badgeCount }) },
    });
  },
  removeShown: () => notifee.cancelDisplayedNotifications(),
  isPress: ({ type }) => type === EventType.PRESS,
  onForegroundEvent: (listener) => notifee.onForegroundEvent(listener),
  onBackgroundEvent: (handler) => notifee.onBackgroundEvent(handler),
  getInitial: async () => (await notifee.getInitialNotification())?.notification,
};

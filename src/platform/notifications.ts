import notifee, { AndroidImportance, EventType } from '@notifee/react-native';
import type { NotificationService } from './NotificationService';

export const notifications: NotificationService = {
  createChannel: (channel) => notifee.createChannel({ ...channel, importance: AndroidImportance.HIGH }),
  display: async ({ title, body, data, channelId, badgeCount }) => {
    await notifee.displayNotification({
      title,
      body,
      data,
      android: { channelId, pressAction: { id: 'default' } },
      ios: { sound: 'default', ...(badgeCount !== undefined && { badgeCount }) },
    });
  },
  removeShown: () => notifee.cancelDisplayedNotifications(),
  isPress: ({ type }) => type === EventType.PRESS,
  onForegroundEvent: (listener) => notifee.onForegroundEvent(listener),
  onBackgroundEvent: (handler) => notifee.onBackgroundEvent(handler),
  getInitial: async () => (await notifee.getInitialNotification())?.notification,
};

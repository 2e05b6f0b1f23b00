import type { NotificationEvent, NotificationService } from './NotificationService';
import { noteSent } from './sentToServices';

const PRESS = 1;

/** What would show is kept on the page. A press is this event, with the notification's data as `detail`. */
const listenFor = (
  event: 'notificationpress' | 'backgroundnotificationpress',
  listener: (event: NotificationEvent) => void,
) => {
  const hear = (sent: Event) =>
    listener({ type: PRESS, detail: { notification: { data: (sent as CustomEvent).detail } } });
  addEventListener(event, hear);
  return () => removeEventListener(event, hear);
};

export const notifications: NotificationService = {
  createChannel: async ({ id }) => id,
  display: async (notification) => noteSent('notifications', 'display', notification),
  removeShown: async () => noteSent('notifications', 'removeShown'),
  isPress: ({ type }) => type === PRESS,
  onForegroundEvent: (listener) => listenFor('notificationpress', listener),
  onBackgroundEvent: (handler) => {
    listenFor('backgroundnotificationpress', handler);
  },
  getInitial: async () => undefined,
};

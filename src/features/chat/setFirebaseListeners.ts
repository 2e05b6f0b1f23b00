import { calls } from '@/platform/calls';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { logger } from '@/services/logger/logger';

/** What a push needs is loaded when one comes: most runs of the app begin without. */
const load = () => import('./notifications/receivePushes');

/** For the life of this run, also of one without screens that a push has started. */
export const setFirebaseListeners = () => {
  push.setBackgroundHandler(async (message) => (await load()).receiveBackgroundPush(message));
  push.onMessage((message) => {
    load()
      .then(({ receiveForegroundPush }) => receiveForegroundPush(message))
      .catch((error) => logger.recordError(error, 'ChatNotificationFcmForegroundError'));
  });
  notifications.onBackgroundEvent(async (event) => (await load()).receiveBackgroundEvent(event));
  // A press on a call's notification opens the app, and may be told to it before there are screens to listen.
  notifications.onForegroundEvent((event) => {
    if (!calls.isCallEvent(event)) return;
    calls
      .receiveEvent(event, false)
      .catch((error) => logger.recordError(error, 'CallNotificationEventError'));
  });
};

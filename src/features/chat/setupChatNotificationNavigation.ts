import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { ROOT_ROUTE, STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { appState } from '@/platform/appState';
import { calls } from '@/platform/calls';
import type { NotificationEvent } from '@/platform/NotificationService';
import { notifications } from '@/platform/notifications';
import { logger } from '@/services/logger/logger';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { getPerson } from '@/services/session/person';
import { type ChatPress, readChatPress } from './notifications/ChatPress';
import { isNewPress } from './notifications/isNewPress';
import {
  getAndClearPendingChatNotificationOpen,
  onPendingChatNotificationOpen,
} from './notifications/pendingChatNotificationOpen';

type Container = Pick<NavigationContainerRefWithCurrent<ParamListBase>, 'isReady' | 'navigate'>;

const PATIENCE = 5000;
const platform = 'android';

const isForSomebodyElse = ({ receiverId }: ChatPress) => {
  const { id } = getPerson();
  return id !== undefined && receiverId !== undefined && id !== receiverId;
};

/** Leads a tapped chat notification to its conversation. Returns what ends that. */
export const setupChatNotificationNavigation = (container: Container) => {
  const storage = MobileAuthTokenStorage.getInstance();
  const waits = new Set<() => void>();

  const navigateToStreamChat = (press: ChatPress) => {
    if (isForSomebodyElse(press)) return;
    const { channelId } = press;
    const navReady = container.isReady();
    logger.logInfo('ChatNotificationOpenChannel', { channelId, navReady, platform });
    if (!navReady) return;
    const place = channelId
      ? { screen: STREAM_CHAT_ROUTE.StreamChatChannel, initial: false, params: { channelId } }
      : { screen: STREAM_CHAT_ROUTE.StreamChatChannelList };
    const params = { screen: TAB_ROUTE.StreamChat, params: { ...place, pop: true } };
    container.navigate(ROOT_ROUTE.MainApp, params, { pop: true });
  };

  /** The app may have been started by the tap: its session is then still being restored. */
  const navigateWhenAuthReady = (press: ChatPress) => {
    if (storage.getAuthToken()) return navigateToStreamChat(press);
    const { channelId } = press;
    logger.logInfo('ChatNotificationOpenDeferredForAuth', { channelId });
    const startedAt = Date.now();
    const end = () => {
      storage.removeUpdateEventListener(listener);
      clearTimeout(timer);
      waits.delete(end);
    };
    const resolve = (reason: 'token-ready' | 'timeout') => {
      end();
      const waitMs = Date.now() - startedAt;
      logger.logInfo('ChatNotificationOpenDeferredResolved', { channelId, reason, waitMs });
      navigateToStreamChat(press);
    };
    const listener = storage.addUpdateEventListener(() => {
      if (storage.getAuthToken()) resolve('token-ready');
    });
    const timer = setTimeout(() => resolve('timeout'), PATIENCE);
    waits.add(end);
  };

  const openPressed = ({ notification }: NotificationEvent['detail']) => {
    // A call shows by itself, over whatever is open.
    if (calls.isCallEvent({ detail: { notification } })) return;
    if (isNewPress(notification?.id)) navigateWhenAuthReady(readChatPress(notification));
  };

  const openPending = () => {
    const press = getAndClearPendingChatNotificationOpen();
    if (press) navigateWhenAuthReady(press);
  };

  const endEvents = notifications.onForegroundEvent((event) => {
    if (notifications.isPress(event)) openPressed(event.detail);
  });

  let isOver = false;
  notifications
    .getInitial()
    .then((notification) => {
      if (notification?.data && !isOver) openPressed({ notification });
    })
    .catch((error) => logger.recordError(error, 'ChatNotificationGetInitialError', { platform }));

  openPending();
  const endPending = onPendingChatNotificationOpen(() => {
    if (appState.current() === 'active') openPending();
  });
  const endAppState = appState.onChange((state) => {
    if (state === 'active') openPending();
    // The kit keeps the last press until it is asked: opened by now, it would open again after an update's restart.
    else notifications.getInitial().catch(() => {});
  });

  return () => {
    isOver = true;
    endEvents();
    endPending();
    endAppState();
    for (const end of [...waits]) end();
  };
};

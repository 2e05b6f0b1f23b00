import { calls } from '@/platform/calls';
import { messaging } from '@/platform/messaging';
import type { NotificationEvent } from '@/platform/NotificationService';
import { notifications } from '@/platform/notifications';
import type { PushMessage } from '@/platform/PushService';
import { logger } from '@/services/logger/logger';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { type ChatPushPayload, isFirebaseStreamChatMessage } from './ChatPushPayload';
import { displayChatNotification } from './displayChatNotification';
import { setPendingChatNotificationOpen } from './pendingChatNotificationOpen';

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A session can end without a sign-out: then nobody may read its messages here. */
const hasSession = async () => Boolean(await MobileAuthTokenStorage.getInstance().readStoredToken());

export const receiveBackgroundPush = async (message: PushMessage) => {
  const messageId = textOf(message.data?.id);
  const sender = textOf(message.data?.sender);
  try {
    const isStreamChat = isFirebaseStreamChatMessage(message);
    const isStreamVideo = calls.isCallPush(message);
    logger.logInfo('ChatNotificationFcmReceived', { messageId, sender, isStreamChat, isStreamVideo });
    if (isStreamVideo) {
      await calls.receivePush(message);
    } else if (isStreamChat) {
      if (await hasSession()) await displayChatNotification(message.data as ChatPushPayload);
    } else {
      logger.logInfo('ChatNotificationIgnored', { messageId, sender });
      await messaging.receivePush(message, true);
    }
  } catch (error) {
    logger.recordError(error, 'ChatNotificationFcmBackgroundError', { messageId });
  }
};

/** Open conversations hear of their messages themselves. */
export const receiveForegroundPush = async (message: PushMessage) => {
  if (isFirebaseStreamChatMessage(message)) return;
  await (calls.isCallPush(message) ? calls.receivePush(message) : messaging.receivePush(message, false));
};

export const receiveBackgroundEvent = async (event: NotificationEvent) => {
  if (calls.isCallEvent(event)) return calls.receiveEvent(event, true);
  if (!notifications.isPress(event)) return;
  const channelId = textOf(event.detail.notification?.data?.channelId);
  logger.logInfo('ChatNotificationAndroidTappedFromBackground', { channelId });
  setPendingChatNotificationOpen(channelId);
};

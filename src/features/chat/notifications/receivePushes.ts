/*
 * Sorts what arrives from the push service and from pressed notifications. A push is a chat
 * message, a call or neither; the last kind goes to the marketing messages, the other two are
 * handled only if meant for the signed-in person. In the background chat messages are displayed,
 * in the foreground they are dropped. Presses in the background are parked as pending, and the
 * listeners there are told.
 */
import { calls } from '@/platform/calls';
import { marketingMessages } from '@/platform/marketingMessages';
import type { NotificationEvent } from '@/platform/NotificationService';
import { notifications } from '@/platform/notifications';
import type { PushMessage } from '@/platform/PushService';
import { logger } from '@/services/logger/logger';
import { flushLogs } from '@/services/logger/sendLog';
import { canReceivePushes } from '@/services/push/pushToken';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { readChatPress } from './ChatPress';
import { type ChatPushPayload, isFirebaseStreamChatMessage } from './ChatPushPayload';
import { displayChatNotification } from './displayChatNotification';
import { isNewPress } from './isNewPress';
import { setPendingChatNotificationOpen } from './pendingChatNotificationOpen';

/**
 * Push data may hold values of other types; those count as missing.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The services may still know this phone as somebody else's: nobody reads their messages or hears their calls. */
const isForSignedInPerson = async ({ data }: PushMessage) => {
  const id = await MobileAuthTokenStorage.getInstance().readUserId();
  // After signing out nothing gets through, even if the push names a receiver.
  if (!id) return false;
  const receiver = textOf(data?.receiver_id);
  // An empty receiver counts as missing too, and then canReceivePushes decides.
  return receiver ? receiver === id : canReceivePushes(id);
};

/**
 * Errors are logged instead of thrown, so the caller's promise does not reject. The id is read
 * ahead of the try so that the catch can log it.
 */
export const receiveBackgroundPush = async (message: PushMessage) => {
  const messageId = textOf(message.data?.id);
  const sender = textOf(message.data?.sender);
  try {
    const isStreamChat = isFirebaseStreamChatMessage(message);
    const isStreamVideo = calls.isCallPush(message);
    logger.logInfo('ChatNotificationFcmReceived', { messageId, sender, isStreamChat, isStreamVideo });
    if (!isStreamVideo && !isStreamChat) {
      logger.logInfo('ChatNotificationIgnored', { messageId, sender });
      await marketingMessages.receivePush(message, true);
    } else if (await isForSignedInPerson(message)) {
      // A push that passes both checks is treated as a call.
      await (isStreamVideo
        ? calls.receivePush(message)
        : displayChatNotification(message.data as ChatPushPayload));
    }
  } catch (error) {
    logger.recordError(error, 'ChatNotificationFcmBackgroundError', { messageId });
  }
  // Android may end the run as soon as this is done.
  await flushLogs().catch(() => {});
};

/** Open conversations hear of their messages themselves. */
export const receiveForegroundPush = async (message: PushMessage) => {
  // Unlike in the background there is no catch here: a failure reaches the caller.
  if (isFirebaseStreamChatMessage(message)) return;
  if (!calls.isCallPush(message)) await marketingMessages.receivePush(message, false);
  else if (await isForSignedInPerson(message)) await calls.receivePush(message);
};

export const receiveBackgroundEvent = async (event: NotificationEvent) => {
  if (calls.isCallEvent(event)) return calls.receiveEvent(event, true);
  // Other events of a notification, such as its dismissal, end here.
  if (!notifications.isPress(event)) return;
  const { notification } = event.detail;
  // A press without a channel clears any older pending one, and its id is not marked as seen. With
  // a channel, a repeated id leaves the pending press as it is.
  const press = readChatPress(notification);
  logger.logInfo('ChatNotificationAndroidTappedFromBackground', { channelId: press.channelId });
  // Without a conversation there is nothing to open from here, and a start by this press still opens the inbox.
  if (!press.channelId) setPendingChatNotificationOpen();
  else if (isNewPress(notification?.id)) setPendingChatNotificationOpen(press);
};

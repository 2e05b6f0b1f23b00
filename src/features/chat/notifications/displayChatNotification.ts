import { notifications } from '@/platform/notifications';
import { logger } from '@/services/logger/logger';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { t } from '@/translations/i18n';
import type { ChatPushPayload } from './ChatPushPayload';
import { formatNotificationTitle, formatUserNotificationMessage } from './chooseNotificationText';

let channel: Promise<string> | undefined;

/** Created once for a run. A failure is forgotten, so that the next message tries again. */
const getChatChannelId = () => {
  channel ??= notifications.createChannel({ id: 'chat-messages', name: 'Chat Messages' }).catch((error) => {
    channel = undefined;
    throw error;
  });
  return channel;
};

const readBadge = (badge?: string) => {
  const count = badge === undefined ? 0 : Number.parseInt(badge, 10);
  return Number.isNaN(count) ? undefined : count;
};

/** Shows a chat message that came while the app was away. Never fails: a push has nobody to tell. */
export const displayChatNotification = async (payload: ChatPushPayload = {}) => {
  const { id: messageId, channel_id: channelId, text, body, user_name, custom_type, badge } = payload;
  const startedAt = Date.now();
  const ids = { messageId, channelId };
  try {
    const hasText = Boolean(text || body);
    const [hasUserName, hasCustomType] = [Boolean(user_name), Boolean(custom_type)];
    logger.logInfo('ChatNotificationDisplay', { ...ids, hasText, hasUserName, hasCustomType });
    if (!channelId || !hasText) logger.logInfo('ChatNotificationMissingFields', { ...ids, hasText });

    const receiverId = await MobileAuthTokenStorage.getInstance().readUserId();
    const deviceChannelId = await getChatChannelId();
    logger.logInfo('ChatNotificationHandedOver', ids);
    await notifications.display({
      title: formatNotificationTitle({ customType: custom_type, senderName: user_name, t }),
      body: formatUserNotificationMessage({ customType: custom_type, messagePreview: text ?? body, t }),
      data: channelId ? { channelId, ...(receiverId && { receiverId }) } : {},
      channelId: deviceChannelId,
      badgeCount: readBadge(badge),
    });
    logger.logInfo('ChatNotificationDisplaySuccess', { ...ids, latencyMs: Date.now() - startedAt });
  } catch (error) {
    logger.recordError(error, 'ChatNotificationDisplayError', { messageId });
  }
};

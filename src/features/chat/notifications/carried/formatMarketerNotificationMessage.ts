import { formatSystemNotificationMessage, type Message } from '../chooseNotificationText';

/** For a marketer, about a message to a breeder whose listings they keep. */
export const formatMarketerNotificationMessage = ({
  senderName,
  ...message
}: Message & { senderName?: string }) => {
  const { messagePreview, t } = message;
  return (
    formatSystemNotificationMessage(message) ??
    (senderName && messagePreview
      ? t('pushNotification:chat.marketer.body', { senderName, messagePreview })
      : t('pushNotification:chat.marketer.bodyNoPreview'))
  );
};

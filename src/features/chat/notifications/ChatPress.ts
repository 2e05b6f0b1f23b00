import type { NotificationEvent } from '@/platform/NotificationService';

type Notification = NotificationEvent['detail']['notification'];

/** What a pressed chat notification leads to. Without a conversation that is the inbox. */
export type ChatPress = {
  channelId?: string;
  /** Whom the message was for: a notification can outlast their session. */
  receiverId?: string;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

export const readChatPress = (notification: Notification): ChatPress => ({
  channelId: textOf(notification?.data?.channelId),
  receiverId: textOf(notification?.data?.receiverId),
});

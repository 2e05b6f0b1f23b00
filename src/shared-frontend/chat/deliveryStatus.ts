import { StreamChatMessageDeliveryStatus as Status } from '@/shared-common/enums/StreamChatMessageDeliveryStatus';
import type { ChannelSnapshot, ChatMember, ChatMessage } from './ChannelSnapshot';

/** How far a conversation's last message has come on its way to this member. */
export const getLastMessageDeliveryStatus = (
  channel: { state?: Pick<ChannelSnapshot['state'], 'read'> },
  message?: Pick<ChatMessage, 'id' | 'status'> | null,
  member?: ChatMember,
): Status | undefined => {
  if (!message || !member?.user) return undefined;
  if (!message.status) return Status.Sent;
  const isRead = channel.state?.read?.[member.user.id]?.last_read_message_id === message.id;
  if (isRead) return Status.Read;
  return message.status === 'received' ? Status.Delivered : undefined;
};

export const deliveryStatusIconMap = {
  [Status.Delivered]: { name: 'Delivered', color: 'grey-500' },
  [Status.Read]: { name: 'Delivered', color: 'green-500' },
  [Status.Sent]: { name: 'Sent', color: 'grey-500' },
  [Status.Sending]: { name: 'Sent', color: 'grey-500' },
} as const;

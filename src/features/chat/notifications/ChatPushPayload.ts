import type { PushMessage } from '@/platform/PushService';

/** What the chat service pushes about a message. */
export type ChatPushPayload = Partial<
  Record<'sender' | 'id' | 'channel_id' | 'text' | 'body' | 'user_name' | 'custom_type' | 'badge', string>
>;

export const isFirebaseStreamChatMessage = ({ data }: PushMessage) => data?.sender === 'stream.chat';

import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';

/** What every card in a conversation gets: its message, where it stands and who reads it. */
export type SystemMessageProps = { message: ChatMessage; channel: ChannelSnapshot; currentUserId?: string };

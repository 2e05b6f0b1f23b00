import type { ChatChannel } from '@/platform/chatClient';

/** The messages that are on their way or couldn't be sent: the chat service knows nothing of them. */
export const getUnsent = ({ state }: ChatChannel) =>
  state.latestMessages.filter(({ status }) => status === 'failed' || status === 'sending');

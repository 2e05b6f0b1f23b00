import type { ChatChannel } from '@/platform/chatClient';

type Message = ChatChannel['state']['latestMessages'][number];

const isUnsent = ({ status }: Message) => status === 'failed' || status === 'sending';

/** The messages that are on their way or couldn't be sent: the chat service knows nothing of them. */
export const getUnsent = ({ state }: ChatChannel) => state.latestMessages.filter(isUnsent);

/** Whether nothing that was written there has reached the chat service, which then has no conversation to tell of. */
export const isUnheard = ({ state: { latestMessages } }: ChatChannel) =>
  latestMessages.length > 0 && latestMessages.every(isUnsent);

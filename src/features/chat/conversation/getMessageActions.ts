import { type MessageActionsProp, messageActions } from '@/platform/chatKit';

/** The kit's own choice, without threads: the app has no screen for them. */
export const getMessageActions: MessageActionsProp = (given) =>
  messageActions({ ...given, ownCapabilities: { ...given.ownCapabilities, sendReply: false } });

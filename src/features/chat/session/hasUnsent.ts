import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { hasRememberedTexts } from './typedTexts';

const isWrittenIn = ({ messageComposer, state }: ChatChannel) =>
  !messageComposer.contentIsEmpty ||
  state.latestMessages.some(({ status }) => status === 'sending' || status === 'failed');

/** Whether the end of this run would lose a text, a picked photo or a message that hasn't arrived. */
export const hasUnsent = (client: ChatClient) =>
  hasRememberedTexts(client) || Object.values(client.activeChannels).some(isWrittenIn);

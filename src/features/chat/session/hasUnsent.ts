import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { getUnsent } from '../getUnsent';
import { hasRememberedTexts } from './typedTexts';

const isWrittenIn = (channel: ChatChannel) =>
  !channel.messageComposer.contentIsEmpty || getUnsent(channel).length > 0;

/** Whether the end of this run would lose a text, a picked photo or a message that hasn't arrived. */
export const hasUnsent = (client: ChatClient) =>
  hasRememberedTexts(client) || Object.values(client.activeChannels).some(isWrittenIn);

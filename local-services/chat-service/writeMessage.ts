import { randomUUID } from 'node:crypto';
import type { World } from '../world/World';
import { nextTime } from './conversations';
import { tellOfMessage } from './events';
import type { ChatMessage, Conversation } from './records';

type Written = Pick<ChatMessage, 'userId'> &
  Partial<Pick<ChatMessage, 'id' | 'text' | 'attachments' | 'quotedId' | 'customType' | 'meta' | 'fields'>>;

/** Adds a message and tells everybody who sees it. Who writes has read what was there. */
export const writeMessage = (world: World, conversation: Conversation, written: Written): ChatMessage => {
  const createdAt = nextTime(world, conversation);
  const writer = conversation.members.get(written.userId);
  const message: ChatMessage = {
    id: randomUUID(),
    text: '',
    attachments: [],
    ...written,
    reactions: [],
    createdAt,
    updatedAt: createdAt,
    isForAuthorOnly: writer?.shadowBanned,
  };
  conversation.messages.push(message);
  if (writer) writer.lastRead = createdAt;
  for (const [userId, member] of conversation.members) {
    if (!message.isForAuthorOnly || userId === written.userId) member.isHidden = false;
  }
  tellOfMessage(world, conversation, message);
  return message;
};

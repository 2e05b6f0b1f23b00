import type { World } from '../world/World';
import { Refusal } from './Refusal';
import type { ChatConnection, Conversation } from './records';

/** One request of a chat client: who asks, for what, over which connection. */
export type ChatCall = {
  world: World;
  userId: string;
  origin: string;
  /** Of the address, with the values that it carries. */
  path: string[];
  method: string;
  query: URLSearchParams;
  // biome-ignore lint/suspicious/noExplicitAny: each request reads the body that it asks for.
  body: any;
  connection?: ChatConnection;
};

export const memberConversation = ({ world, userId }: ChatCall, id = ''): Conversation => {
  const conversation = world.chat.conversations.get(id);
  if (!conversation) throw new Refusal(404, "Can't find channel");
  if (!conversation.members.has(userId)) throw new Refusal(403, 'Not a member of this channel');
  return conversation;
};

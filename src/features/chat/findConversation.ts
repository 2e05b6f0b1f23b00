import type { ChatChannel, ChatClient } from '@/platform/chatClient';

/** Loads a conversation of this person's. Watching it would make a new one of that name where there is none any more. */
export const findConversation = async (client: ChatClient, id: string): Promise<ChatChannel | undefined> => {
  const wanted = { cid: `messaging:${id}`, members: { $in: [client.userID ?? ''] } };
  const [shown] = await client.queryChannels(wanted);
  if (shown) return shown;
  // Whoever has deleted it finds it only among the hidden ones, and may begin it anew.
  const [hidden] = await client.queryChannels({ ...wanted, hidden: true });
  return hidden;
};

import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { pause } from '@/platform/pause';

/** Before it is looked for again: the service may need a moment to find what was begun just now. */
const PAUSES = [500, 1000, 1500];

const lookFor = async (client: ChatClient, id: string): Promise<ChatChannel | undefined> => {
  const wanted = { cid: `messaging:${id}`, members: { $in: [client.userID ?? ''] } };
  const [shown] = await client.queryChannels(wanted);
  if (shown) return shown;
  // Whoever has deleted it finds it only among the hidden ones, and may begin it anew.
  const [hidden] = await client.queryChannels({ ...wanted, hidden: true });
  return hidden;
};

/** Loads a conversation of this person's. Watching it would make a new one of that name where there is none any more. */
export const findConversation = async (client: ChatClient, id: string): Promise<ChatChannel | undefined> => {
  for (const milliseconds of PAUSES) {
    const found = await lookFor(client, id);
    if (found) return found;
    await pause(milliseconds);
  }
  return lookFor(client, id);
};

import type { ChatChannel, ChatClient } from '@/platform/chatClient';
import { redrawConversation } from '../redrawConversation';

/**
 * The list of conversations replaces the messages of each by the newest ones. Further pages are put back in the open
 * one, so that whoever reads them keeps the place: its view loads them again with each connection, where nobody would
 * for the others. They are left out when so much has come meanwhile that they no longer join on.
 */
export const keepPlace = (client: ChatClient, { cid, state }: ChatChannel) => {
  const findNewest = () => state.latestMessages.findLast(({ status }) => status === 'received')?.id;
  let newest = findNewest();
  const { unsubscribe } = client.on(({ type, online, queriedChannels }) => {
    if (type === 'connection.changed' && online) newest = findNewest();
    const loaded = queriedChannels?.channels.find(({ channel }) => channel.cid === cid)?.messages;
    const held = state.latestMessages;
    const [first] = held;
    if (!loaded || !first) return;
    const start = held.findIndex(({ id }) => id === loaded[0]?.id);
    const older = loaded.some(({ id }) => id === newest) ? held.slice(0, Math.max(start, 0)) : [];
    // The event comes right before the messages are replaced.
    Promise.resolve().then(() => {
      if (state.findMessage(first.id)) return;
      state.addMessagesSorted(older, true);
      redrawConversation(client, cid);
    });
  });
  return unsubscribe;
};

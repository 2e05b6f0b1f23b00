import type { ChatChannel, ChatClient } from '@/platform/chatClient';

/** Those that were loaded over the present connection. Of the others nobody tells what happens, or has happened. */
const loaded = new Set<string>();

export const noteLoadedConversations = (client: ChatClient) => {
  client.on('connection.changed', ({ online }) => {
    if (online) loaded.clear();
  });
  client.on('channels.queried', ({ queriedChannels }) => {
    for (const { channel } of queriedChannels?.channels ?? []) loaded.add(channel.cid);
  });
};

/** Whoever opens the app by a notification is here before the connection is, whose end in the background nobody tells. */
export const isOutdated = (channel: ChatChannel) =>
  !channel.getClient().wsConnection?.isHealthy || !loaded.has(channel.cid);

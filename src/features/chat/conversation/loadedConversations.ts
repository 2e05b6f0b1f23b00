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

export const isOutdated = ({ cid }: ChatChannel) => !loaded.has(cid);

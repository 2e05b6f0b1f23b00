import type { ChatClient } from '@/platform/chatClient';

/**
 * Loading the inbox replaces the messages of its conversations by what the chat knows, which is nothing of those
 * that couldn't be sent. They are put back at once, to be sent again.
 */
export const keepUnsentMessages = (client: ChatClient) =>
  client.on('channels.queried', ({ queriedChannels }) => {
    for (const { channel: found } of queriedChannels?.channels ?? []) {
      const channel = client.activeChannels[found.cid];
      const unsent = channel?.state.latestMessages.filter(({ status }) => status === 'failed') ?? [];
      if (!channel || !unsent.length) continue;
      // The event comes right before the messages are replaced.
      Promise.resolve().then(() => {
        channel.state.addMessagesSorted(unsent);
        // Nobody else tells the open conversation of it.
        client.dispatchEvent({ type: 'message.updated', cid: found.cid });
      });
    }
  });

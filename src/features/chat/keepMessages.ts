import type { ChatClient } from '@/platform/chatClient';
import { getUnsent } from './getUnsent';
import { redrawConversation } from './redrawConversation';

/**
 * The list of conversations replaces the messages of each by the newest ones that the chat knows. Those that are
 * on their way or couldn't be sent are put back at once. One of them that is there has arrived: only its answer was lost.
 */
export const keepMessages = (client: ChatClient) =>
  client.on('channels.queried', ({ queriedChannels }) => {
    for (const loaded of queriedChannels?.channels ?? []) {
      const { cid } = loaded.channel;
      const channel = client.activeChannels[cid];
      if (!channel) continue;
      const put = (changed: Parameters<typeof channel.state.addMessagesSorted>[0]) => {
        if (!changed.length) return;
        // What has arrived stands where the service has it, no longer at this phone's time.
        channel.state.addMessagesSorted(changed, true);
        redrawConversation(client, cid);
      };
      const held = getUnsent(channel);
      const getLost = () => held.filter(({ id }) => !channel.state.findMessage(id));
      const getArrived = () =>
        getUnsent(channel).flatMap(({ id }) => loaded.messages?.find((message) => message.id === id) ?? []);
      // The event comes right before the messages are replaced.
      Promise.resolve().then(() => put(getLost()));
      // Right after them the kit puts its own copies of all unsent ones back.
      setTimeout(() => put(getArrived()));
    }
  });

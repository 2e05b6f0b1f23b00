import { useEffect, useReducer } from 'react';
import type { ChatChannel } from '@/platform/chatClient';
import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';

// The client knows nothing of the custom fields that the marketplace writes. They were read when they came in.
const takeSnapshot = (channel: ChatChannel): ChannelSnapshot => ({
  id: channel.id,
  cid: channel.cid,
  data: channel.data as ChannelSnapshot['data'],
  state: {
    members: channel.state.members as ChannelSnapshot['state']['members'],
    messages: channel.state.messages as unknown as ChannelSnapshot['state']['messages'],
    lastMessage: channel.state.latestMessages.at(-1) as ChatMessage | undefined,
    read: channel.state.read,
    last_message_at: channel.state.last_message_at,
  },
  unreadCount: channel.countUnread(),
});

/**
 * A conversation as it is now, drawn anew whenever something happens in it. The client changes its channels in
 * place: nobody else may read one while drawing.
 */
export function useChannelSnapshot(channel: ChatChannel): ChannelSnapshot;
export function useChannelSnapshot(channel?: ChatChannel): ChannelSnapshot | undefined;
export function useChannelSnapshot(channel?: ChatChannel) {
  'use no memo';
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!channel) return;
    const subscriptions = [channel.on(redraw), channel.getClient().on('channels.queried', redraw)];
    return () => {
      for (const { unsubscribe } of subscriptions) unsubscribe();
    };
  }, [channel]);

  return channel && takeSnapshot(channel);
}

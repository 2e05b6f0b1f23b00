import type { ChatChannel } from '@/platform/chatClient';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

type List = {
  activeTab?: StreamChatChannelTab;
  showUnreadOnly: boolean;
  /** The conversation that is open or was the last one to be: it stays where people have left it. */
  openId?: string;
};

/** Whether the chat has anything to show of a conversation. */
export const hasMessages = ({ state, data }: Pick<ChatChannel, 'state' | 'data'>) =>
  Boolean(state.last_message_at ?? data?.last_message_at);

/** What the list's query asks for, for conversations that come by an event: the chat kit adds every one. */
export const belongsToList = (channel: ChatChannel, { activeTab, showUnreadOnly, openId }: List): boolean => {
  // The client doesn't know the fields that the marketplace writes.
  const data = channel.data as ChannelSnapshot['data'];
  if (activeTab === StreamChatChannelTab.Payments && !data?.negotiation) return false;
  return channel.id === openId || (hasMessages(channel) && (!showUnreadOnly || channel.countUnread() > 0));
};

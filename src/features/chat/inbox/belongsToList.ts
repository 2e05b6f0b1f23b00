import type { ChatChannel } from '@/platform/chatClient';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

type List = {
  activeTab?: StreamChatChannelTab;
  showUnreadOnly: boolean;
  /** The conversation that is open or was the last one to be: it stays where people have left it. */
  openId?: string;
  /** The same, if it was unread when it opened. */
  justRead?: ChatChannel;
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

const lastMessageAt = ({ state }: ChatChannel) => state.last_message_at?.getTime() ?? 0;

/** The rows of a list. Each new answer of the server, as after a lost connection, leaves out what was just read. */
export const selectConversations = (channels: ChatChannel[], list: List): ChatChannel[] => {
  const rows = channels.filter((channel) => belongsToList(channel, list));
  const { justRead, showUnreadOnly } = list;
  if (!showUnreadOnly || !justRead || rows.includes(justRead) || !belongsToList(justRead, list)) return rows;
  const older = rows.findIndex((row) => lastMessageAt(row) < lastMessageAt(justRead));
  const place = older < 0 ? rows.length : older;
  return [...rows.slice(0, place), justRead, ...rows.slice(place)];
};

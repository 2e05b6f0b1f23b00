import type { ChatChannel } from '@/platform/chatClient';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { isUnheard } from '../getUnsent';

type List = {
  activeTab?: StreamChatChannelTab;
  showUnreadOnly: boolean;
  /** The conversation that is open or was the last one to be: it stays where people have left it. */
  openId?: string;
  /** What the server's answer leaves out, and people look for here. */
  kept?: ChatChannel[];
};

/** Whether the chat has anything to show of a conversation. */
export const hasMessages = ({ state, data }: Pick<ChatChannel, 'state' | 'data'>) =>
  Boolean(state.last_message_at ?? data?.last_message_at);

/** What the list's query asks for, for conversations that come by an event: the chat kit adds every one. */
export const belongsToList = (channel: ChatChannel, { activeTab, showUnreadOnly, openId }: List): boolean => {
  // The client doesn't know the fields that the marketplace writes.
  const data = channel.data as ChannelSnapshot['data'];
  if (activeTab === StreamChatChannelTab.Payments && !data?.negotiation) return false;
  if (isUnheard(channel)) return !showUnreadOnly;
  return channel.id === openId || (hasMessages(channel) && (!showUnreadOnly || channel.countUnread() > 0));
};

const lastMessageAt = ({ state }: ChatChannel) =>
  (state.last_message_at ?? state.latestMessages.at(-1)?.created_at)?.getTime() ?? 0;

/** The rows of a list. Each new answer of the server, as after a lost connection, would take away what is kept. */
export const selectConversations = (channels: ChatChannel[], list: List): ChatChannel[] => {
  // While they are open the server has these last.
  const rows = channels.filter((channel) => belongsToList(channel, list) && !isUnheard(channel));
  for (const channel of list.kept ?? []) {
    if (rows.includes(channel) || !belongsToList(channel, list)) continue;
    const older = rows.findIndex((row) => lastMessageAt(row) < lastMessageAt(channel));
    rows.splice(older < 0 ? rows.length : older, 0, channel);
  }
  return rows;
};

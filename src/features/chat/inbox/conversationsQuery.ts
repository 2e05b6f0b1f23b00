import type { ChannelFilters } from '@/platform/chatClient';
import { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';

type Options = {
  client: { userID?: string };
  activeChannelId?: string;
  activeTab?: StreamChatChannelTab;
  showUnreadOnly?: boolean;
};

const sort = { last_message_at: -1 } as const;
const options = { limit: 10 };

/** Which conversations a list asks for. One without a message counts only while it is open. */
export const useStreamChatChannelList = ({ client, activeChannelId, activeTab, showUnreadOnly }: Options) => {
  const hasMessages = { last_message_at: { $exists: true } };
  const filters: ChannelFilters = {
    type: 'messaging',
    members: { $in: [client.userID ?? ''] },
    ...(activeChannelId ? { $or: [hasMessages, { id: activeChannelId }] } : hasMessages),
    ...(activeTab === StreamChatChannelTab.Payments && { negotiation: { $exists: true } }),
    ...(showUnreadOnly && { has_unread: true }),
  };
  return { filters, sort, options };
};

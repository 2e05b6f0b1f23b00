import { InlineUnreadIndicator, useChannelContext, useChatContext } from '@/platform/chatKit';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { hasVisibleNews } from './hasVisibleNews';

/** The kit counts statuses that draw no card, and would announce an empty place. */
export const UnreadSeparator = () => {
  const { client } = useChatContext();
  const { channel, channelUnreadStateStore } = useChannelContext();
  const lastRead = channelUnreadStateStore.channelUnreadState?.last_read;
  return hasVisibleNews(useChannelSnapshot(channel), { lastRead, userId: client.userID }) ? (
    <InlineUnreadIndicator />
  ) : null;
};

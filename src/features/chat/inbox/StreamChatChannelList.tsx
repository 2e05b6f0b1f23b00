import { useState } from 'react';
import type { ChatChannel } from '@/platform/chatClient';
import { ChannelList, useChannelsContext, useChatContext } from '@/platform/chatKit';
import { ChatChannelListView } from '@/platform/chatViews';
import type { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import { hasMessages, selectConversations } from './belongsToList';
import { ChatChannelListLoadingErrorIndicator } from './ChatChannelListLoadingErrorIndicator';
import { ChatEmptyList } from './ChatEmptyList';
import { ChatRowSkeleton, SKELETON_ROWS } from './ChatRowSkeleton';
import { useStreamChatChannelList } from './conversationsQuery';
import { ListOutdatedNotice } from './ListOutdatedNotice';
import { RowSeparator } from './RowSeparator';
import { StreamChatChannelListPreview } from './StreamChatChannelListPreview';
import { useUnheard } from './useUnheard';

type Props = { activeTab?: StreamChatChannelTab; showUnreadOnly: boolean };

const NothingFound = ({ showUnreadOnly }: { showUnreadOnly?: boolean }) => {
  const { error } = useChannelsContext();
  // Without an answer nobody knows whether there are none.
  return error ? (
    <ChatChannelListLoadingErrorIndicator error={error} />
  ) : (
    <ChatEmptyList showUnreadOnly={showUnreadOnly} />
  );
};
const EmptyList = () => <NothingFound />;
const EmptyUnreadList = () => <NothingFound showUnreadOnly />;
const NoNotice = () => null;
// The rows that are in sight come first, the others of the page after them.
const flatListProps = {
  ItemSeparatorComponent: RowSeparator,
  initialNumToRender: SKELETON_ROWS,
  // The kit's own would put the last message into words for each row, also where nobody reads them.
  renderItem: ({ item }: { item: ChatChannel }) => <StreamChatChannelListPreview channel={item} />,
};

export const StreamChatChannelList = ({ activeTab, showUnreadOnly }: Props) => {
  const { client, channel } = useChatContext();
  const [last, setLast] = useState({ showUnreadOnly, open: channel, wasUnread: false });
  const open = channel ?? (last.showUnreadOnly === showUnreadOnly ? last.open : undefined);
  if (last.showUnreadOnly !== showUnreadOnly || last.open !== open) {
    setLast({ showUnreadOnly, open, wasUnread: open !== undefined && open.countUnread() > 0 });
  }
  const justRead = last.wasUnread && open ? [open] : [];
  const unheard = useUnheard(client);
  const list = { activeTab, showUnreadOnly, openId: open?.id, kept: showUnreadOnly ? justRead : unheard };

  const { filters, sort, options } = useStreamChatChannelList({
    client,
    // Any other is in the list anyway, which would be loaded anew and lose its place.
    activeChannelId: channel && !hasMessages(channel) ? channel.id : undefined,
    activeTab,
    showUnreadOnly,
  });
  return (
    <ChannelList
      filters={filters}
      sort={sort}
      options={options}
      channelRenderFilterFn={(channels) => selectConversations(channels, list)}
      List={ChatChannelListView}
      Skeleton={ChatRowSkeleton}
      numberOfSkeletons={SKELETON_ROWS}
      EmptyStateIndicator={showUnreadOnly ? EmptyUnreadList : EmptyList}
      additionalFlatListProps={flatListProps}
      ListHeaderComponent={ListOutdatedNotice}
      HeaderErrorIndicator={NoNotice}
      HeaderNetworkDownIndicator={NoNotice}
      LoadingErrorIndicator={ChatChannelListLoadingErrorIndicator}
    />
  );
};

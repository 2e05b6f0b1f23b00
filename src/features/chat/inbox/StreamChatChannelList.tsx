import { ChannelList, useChatContext } from '@/platform/chatKit';
import { ChatChannelListView } from '@/platform/chatViews';
import type { StreamChatChannelTab } from '@/shared-common/enums/StreamChatChannelTab';
import { ChatChannelListLoadingErrorIndicator } from './ChatChannelListLoadingErrorIndicator';
import { ChatEmptyList } from './ChatEmptyList';
import { ChatRowSkeleton } from './ChatRowSkeleton';
import { RowSeparator } from './RowSeparator';
import { StreamChatChannelListPreview } from './StreamChatChannelListPreview';
import { useStreamChatChannelList } from './useStreamChatChannelList';

type Props = { activeTab?: StreamChatChannelTab; showUnreadOnly: boolean };

const EmptyList = () => <ChatEmptyList />;
const EmptyUnreadList = () => <ChatEmptyList showUnreadOnly />;
const NoNotice = () => null;
const flatListProps = { ItemSeparatorComponent: RowSeparator };

export const StreamChatChannelList = ({ activeTab, showUnreadOnly }: Props) => {
  const { client, channel } = useChatContext();
  const { filters, sort, options } = useStreamChatChannelList({
    client,
    activeChannelId: channel?.id,
    activeTab,
    showUnreadOnly,
  });
  return (
    <ChannelList
      filters={filters}
      sort={sort}
      options={options}
      List={ChatChannelListView}
      Skeleton={ChatRowSkeleton}
      Preview={StreamChatChannelListPreview}
      EmptyStateIndicator={showUnreadOnly ? EmptyUnreadList : EmptyList}
      additionalFlatListProps={flatListProps}
      HeaderNetworkDownIndicator={NoNotice}
      LoadingErrorIndicator={ChatChannelListLoadingErrorIndicator}
    />
  );
};

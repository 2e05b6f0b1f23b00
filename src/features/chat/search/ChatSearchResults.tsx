import { FlatList, View } from 'react-native';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { useChatContext } from '@/platform/chatKit';
import { logger } from '@/services/logger/logger';
import { ChatEmptyList } from '../inbox/ChatEmptyList';
import { ChatRowSkeleton, SKELETON_ROWS } from '../inbox/ChatRowSkeleton';
import { OutdatedNotice } from '../inbox/ListOutdatedNotice';
import { RowSeparator } from '../inbox/RowSeparator';
import { StreamChatChannelListPreview } from '../inbox/StreamChatChannelListPreview';
import { useStreamChatSearch } from './useStreamChatSearch';

export const ChatSearchResults = ({ searchQuery }: { searchQuery: string }) => {
  const { client } = useChatContext();
  const { channels, isLoading, failure, retry } = useStreamChatSearch({
    client,
    searchQuery,
    onError: (error) => logger.recordError(error, 'ChatSearchResults'),
  });

  if (isLoading) {
    return (
      <View className="flex-1 bg-surface-primary">
        {Array.from({ length: SKELETON_ROWS }, (_, index) => (
          <ChatRowSkeleton key={index} />
        ))}
      </View>
    );
  }
  return (
    <FlatList
      data={channels}
      keyExtractor={({ cid }) => cid}
      renderItem={({ item }) => <StreamChatChannelListPreview channel={item} />}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={failure && channels.length ? <OutdatedNotice onRetry={retry} /> : null}
      // Without an answer nobody knows whether there are none.
      ListEmptyComponent={failure ? <LoadFailed failure={failure} onRetry={retry} /> : <ChatEmptyList />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1 }}
      className="flex-1"
    />
  );
};

import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { CustomHeader } from '@/navigation/CustomHeader';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { ChatRowSkeleton, SKELETON_ROWS } from './inbox/ChatRowSkeleton';

/** What the chat tab shows until it can draw: the inbox's header and grey rows, unless a conversation is opened. */
export const ChatSkeleton = () => {
  const { screen = STREAM_CHAT_ROUTE.StreamChatChannelList } = useUnwrapParams<{ screen: string }>();
  return screen === STREAM_CHAT_ROUTE.StreamChatChannelList ? (
    <View className="flex-1 overflow-hidden bg-surface-primary">
      <CustomHeader hideBackButton showInfoButton />
      <View className="h-[64px] shrink-0 border-border-secondary border-b" />
      {Array.from({ length: SKELETON_ROWS }, (_, index) => (
        <ChatRowSkeleton key={index} />
      ))}
    </View>
  ) : (
    <View className="flex-1 items-center justify-center bg-surface-primary">
      <Spinner size="large" />
    </View>
  );
};

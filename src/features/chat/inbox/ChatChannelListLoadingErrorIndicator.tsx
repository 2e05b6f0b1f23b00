import { useNavigation } from '@react-navigation/native';
import { STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useChannelsContext } from '@/platform/chatKit';
import { ChatLoadFailure } from '../ChatLoadFailure';

type Props = { error?: unknown };

const texts = {
  header: 'chat:errorList.header',
  description: 'chat:errorList.description',
  button: 'chat:errorList.retry',
};

export const ChatChannelListLoadingErrorIndicator = ({ error }: Props) => {
  const navigation = useNavigation();
  // The kit's other way to try again does nothing while the query is the same.
  const { refreshList } = useChannelsContext();
  return (
    <ChatLoadFailure
      errorContext="ChatChannelListLoadingErrorIndicator"
      errorReason={error instanceof Error ? error.message : 'unknown_error'}
      texts={texts}
      onRetry={() => {
        refreshList?.();
        navigation.navigate(TAB_ROUTE.StreamChat, {
          screen: STREAM_CHAT_ROUTE.StreamChatChannelList,
          pop: true,
        });
      }}
    />
  );
};

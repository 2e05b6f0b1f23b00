import { useNavigation } from '@react-navigation/native';
import { STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { ChatLoadFailure } from '../ChatLoadFailure';
import { useStreamChatContext } from '../useStreamChatContext';

const texts = {
  header: 'chat:connectionError.header',
  description: 'chat:connectionError.description',
  button: 'chat:connectionError.reload',
};

export const ChatConnectionError = () => {
  const navigation = useNavigation();
  const { reconnectChatClient } = useStreamChatContext();

  const reload = () => {
    reconnectChatClient();
    navigation.navigate(TAB_ROUTE.StreamChat, { screen: STREAM_CHAT_ROUTE.StreamChatChannelList, pop: true });
  };

  return (
    <ChatLoadFailure
      errorContext="ChatConnectionError"
      errorReason="user_connection_issue"
      texts={texts}
      onRetry={reload}
    />
  );
};

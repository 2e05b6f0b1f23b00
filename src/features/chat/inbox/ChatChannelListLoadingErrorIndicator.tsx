import { useNavigation } from '@react-navigation/native';
import { STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { ChatLoadFailure } from '../ChatLoadFailure';

type Props = { error?: unknown; retry?: () => void };

const texts = {
  header: 'chat:errorList.header',
  description: 'chat:errorList.description',
  button: 'chat:errorList.retry',
};

export const ChatChannelListLoadingErrorIndicator = ({ error, retry }: Props) => {
  const navigation = useNavigation();
  return (
    <ChatLoadFailure
      errorContext="ChatChannelListLoadingErrorIndicator"
      errorReason={error instanceof Error ? error.message : 'unknown_error'}
      texts={texts}
      onRetry={() => {
        retry?.();
        navigation.navigate(TAB_ROUTE.StreamChat, {
          screen: STREAM_CHAT_ROUTE.StreamChatChannelList,
          pop: true,
        });
      }}
    />
  );
};

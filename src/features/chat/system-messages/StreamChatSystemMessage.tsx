import { useChannelContext, useChatContext } from '@/platform/chatKit';
import type { ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { getSystemMessageView } from './systemMessageViews';

type Props = { message: { id: string; type?: string } };

export const StreamChatSystemMessage = ({ message }: Props) => {
  const { client } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  if (message.type !== 'system') return null;
  // The kit hands on the marketplace's fields without knowing them.
  const systemMessage = message as ChatMessage;
  const View = getSystemMessageView(systemMessage);
  return <View message={systemMessage} channel={channel} currentUserId={client.userID} />;
};

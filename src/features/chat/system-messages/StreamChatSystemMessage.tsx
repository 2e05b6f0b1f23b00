import { useChannelContext, useChatContext } from '@/platform/chatKit';
import type { ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { StreamChatOInlineDateSeparator } from '../conversation/messageParts';
import { FaultBoundary } from '../FaultBoundary';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { getDayOpened } from './getDayOpened';
import { getSystemMessageView } from './systemMessageViews';

type Props = { message: { id: string; type?: string } };

export const StreamChatSystemMessage = ({ message }: Props) => {
  const { client } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  if (message.type !== 'system') return null;
  // The kit hands on the marketplace's fields without knowing them.
  const systemMessage = message as ChatMessage;
  const View = getSystemMessageView(systemMessage);
  // The kit writes the date above people's own messages alone.
  const day = getDayOpened(systemMessage, channel, client.userID);
  return (
    <FaultBoundary part={`message ${message.id}`}>
      {day && <StreamChatOInlineDateSeparator date={day} />}
      <View message={systemMessage} channel={channel} currentUserId={client.userID} />
    </FaultBoundary>
  );
};

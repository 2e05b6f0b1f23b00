import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import {
  getLastReceivedMessage,
  useMessageContext,
  usePaginatedMessageListContext,
} from '@/platform/chatKit';
import { t } from '@/translations/i18n';
import { getMessageStatus } from './getMessageStatus';

export const ChatMessageStatus = () => {
  const { message, isMyMessage, readBy, threadList } = useMessageContext();
  const { messages } = usePaginatedMessageListContext();
  const status = getMessageStatus({
    isMyMessage,
    type: message.type,
    status: message.status,
    readBy,
    isLastReceived: getLastReceivedMessage(messages.toReversed())?.id === message.id,
    threadList,
  });
  return status ? (
    <TextPCaption className="text-content-secondary capitalize">
      {`(${t(`chat:stream.status.${status.toLowerCase()}`)}) `}
    </TextPCaption>
  ) : null;
};

import { StreamChatMessageDeliveryStatus as Status } from '@/shared-common/enums/StreamChatMessageDeliveryStatus';

type Message = {
  isMyMessage: boolean;
  type?: string;
  status?: string;
  /** How many have read it, the writer among them. */
  readBy?: number | boolean;
  isLastReceived: boolean;
  threadList?: boolean;
};

/** What stands under a message of one's own. */
export const getMessageStatus = ({
  isMyMessage,
  type,
  status,
  readBy,
  isLastReceived,
  threadList,
}: Message) => {
  // To the kit, whoever has read a later message has read this one too, even if it hasn't arrived.
  if (!isMyMessage || type === 'error' || status === 'failed') return undefined;
  if (status === 'sending') return Status.Sending;
  if (readBy === 2 && !threadList) return Status.Read;
  return status === 'received' && isLastReceived && !threadList ? Status.Delivered : undefined;
};

import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember } from '@/shared-frontend/chat/channelMembers';
import { getLastMessageDeliveryStatus } from '@/shared-frontend/chat/deliveryStatus';
import { formatLatestMessage } from '@/shared-frontend/chat/formatLatestMessage';
import { isNegotiationMessage } from '@/shared-frontend/chat/messageKinds';
import type { Translate } from '@/translations/i18n';
import type { LastLine } from './ChannelPreviewMessage';

type Texts = {
  draft?: string;
  /** What stands for a message without words. */
  attachment: string;
  deleted: string;
};

/** More than any row has room for. */
const LENGTH = 100;

const getWords = ({ text = '', attachments }: ChatMessage, { attachment }: Texts) =>
  text.trim().slice(0, LENGTH).replace(/\s+/g, ' ') || (attachments?.length ? attachment : '');

/** What a row of the inbox says last: the news, else a draft, else the last message. Only what was sent looks like it. */
export const getLastLine = (
  channel: ChannelSnapshot,
  client: { userID?: string },
  texts: Texts,
  t: Translate,
): LastLine => {
  const { draft, deleted } = texts;
  const { unreadCount } = channel;
  if (draft && !unreadCount) {
    return { text: draft, isDraft: true, isUnsent: false, isAboutMoney: false, unreadCount };
  }
  const message = channel.state.lastMessage;
  const isDeleted = message?.type === 'deleted';
  // The ticks tell how far one's own words have come.
  const isOwn = !isDeleted && message?.user?.id === client.userID;
  return {
    text: isDeleted
      ? deleted
      : formatLatestMessage(message, message ? getWords(message, texts) : '', t).message,
    isDraft: false,
    isUnsent: message?.status === 'failed' || message?.type === 'error',
    isAboutMoney: message !== undefined && isNegotiationMessage(message),
    status: isOwn
      ? getLastMessageDeliveryStatus(channel, message, getChannelMember(channel, client))
      : undefined,
    unreadCount,
  };
};

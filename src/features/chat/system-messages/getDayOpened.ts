import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { isMessageShown } from '../conversation/isMessageShown';

/** The day that begins with this message, if anything is to be seen of that day. */
export const getDayOpened = (
  message: ChatMessage,
  channel: Pick<ChannelSnapshot, 'data' | 'state'>,
  userId?: string,
): Date | undefined => {
  const date = new Date(message.created_at ?? Number.NaN);
  const { messages } = channel.state;
  const isOfDay = ({ created_at }: ChatMessage) =>
    new Date(created_at ?? Number.NaN).toDateString() === date.toDateString();
  const place = messages.findIndex(({ id }) => id === message.id);
  const previous = messages[place - 1];
  if (place < 0 || (previous && isOfDay(previous))) return undefined;
  const isSeen = messages
    .slice(place)
    .some((other) => isOfDay(other) && isMessageShown(other, channel, userId));
  return isSeen ? date : undefined;
};

import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { isMessageShown } from './isMessageShown';

/** Whether the other side or the marketplace has written anything since then that this person sees. */
export const hasVisibleNews = (
  channel: Pick<ChannelSnapshot, 'data' | 'state'>,
  { lastRead, userId }: { lastRead?: Date; userId?: string },
) =>
  channel.state.messages.some((message) => {
    const isNew = !lastRead || new Date(message.created_at ?? 0) > lastRead;
    return isNew && message.user?.id !== userId && isMessageShown(message, channel, userId);
  });

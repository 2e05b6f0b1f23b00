import { isStatusShown } from '@/features/negotiation/isStatusShown';
import type { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { isNegotiationMessage } from '@/shared-frontend/chat/messageKinds';

/** Whether the other side or the marketplace has written anything since then that this person sees. */
export const hasVisibleNews = (
  { data, state }: Pick<ChannelSnapshot, 'data' | 'state'>,
  { lastRead, userId }: { lastRead?: Date; userId?: string },
) =>
  state.messages.some((message) => {
    const isNew = !lastRead || new Date(message.created_at ?? 0) > lastRead;
    if (!isNew || message.user?.id === userId) return false;
    return (
      !isNegotiationMessage(message) ||
      isStatusShown(message.custom_type as NegotiationStatus, data?.listing?.userId === userId)
    );
  });

import { isStatusShown } from '@/features/negotiation/isStatusShown';
import type { NegotiationStatus } from '@/shared-common/schema.generated';
import type { ChannelSnapshot, ChatMessage } from '@/shared-frontend/chat/ChannelSnapshot';
import { isNegotiationMessage } from '@/shared-frontend/chat/messageKinds';

/** Whether this person sees anything of a message. */
export const isMessageShown = (
  message: ChatMessage,
  { data }: Pick<ChannelSnapshot, 'data'>,
  userId?: string,
) =>
  !isNegotiationMessage(message) ||
  isStatusShown(message.custom_type as NegotiationStatus, data?.listing?.userId === userId);

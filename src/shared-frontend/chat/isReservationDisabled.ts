import { ListingStatus } from '@/shared-common/schema.generated';
import { type ClosableConversation, isConversationClosed } from './isConversationClosed';

/** No money moves where the advert is blocked, or the conversation closed. */
export const isReservationDisabled = (conversation: ClosableConversation) =>
  conversation.data?.listing?.status === ListingStatus.Blocked || isConversationClosed(conversation);

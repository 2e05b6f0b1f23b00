import { amplitude } from '@/services/analytics/amplitude';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';

type Conversation = { listingId: string; channelId: string; chatSource?: ChatOstrellSource };

/** While pets are searched for, a conversation should say which one it is about. */
export const chatMissingPetIdAmplitudeEvent = ({ listingId, channelId, chatSource }: Conversation) =>
  amplitude.chatMissingPetId({
    'Listing ID': listingId,
    'Channel ID': channelId,
    'Chat Source': chatSource,
  });

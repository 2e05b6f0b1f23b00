import { ChatConversationCustomTypes } from '@/shared-common/enums/ChatConversationCustomTypes';
import type { Advert } from '../world/records';
import type { World } from '../world/World';
import { conversationsOf, startConversation } from './conversations';
import { listingData, subjectOf } from './petContext';
import type { Conversation } from './records';
import { userView } from './views';

const { Direct, Listing } = ChatConversationCustomTypes;

/** The one conversation of a person about an advert, or with another person: made at the first call. */
export const openConversation = (
  world: World,
  userId: string,
  subject: Advert | string,
  petId?: string,
): Conversation => {
  const isDirect = typeof subject === 'string';
  const otherId = isDirect ? subject : subject.sellerId;
  const held = conversationsOf(world, userId).find(
    ({ members, data }) =>
      members.has(otherId) &&
      (isDirect ? data.customType === Direct : data.listing?.id === subject.listing.id),
  );
  if (held) return held;
  if (isDirect) {
    const { name, image } = userView(world, otherId);
    return startConversation(world, { customType: Direct, name, image }, [userId, otherId]);
  }
  const data = {
    customType: Listing,
    listing: listingData(subject),
    ...subjectOf(subject, petId ? [petId] : []),
  };
  return startConversation(world, data, [userId, otherId]);
};

import { GTMEventType } from '@/services/analytics/GTMEventType';
import { ChatConversationCustomTypes } from '@/shared-common/enums/ChatConversationCustomTypes';
import type { Translate } from '@/shared-common/Translate';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelPet } from '@/shared-frontend/chat/channelSubject';
import { isPetContextSetMessage } from '@/shared-frontend/chat/messageKinds';
import { makeDirectContactEvent, makeListingContactEvent } from './contactEvents';

const { Listing, Direct } = ChatConversationCustomTypes;

/** The buyer's own introduction comes from the marketplace and doesn't count as a message. */
const isNew = ({ last_message_at, messages }: ChannelSnapshot['state']) => {
  const [only, ...others] = messages;
  return !last_message_at || (only !== undefined && others.length === 0 && isPetContextSetMessage(only));
};

/** The contact that the next message makes, if it is the first one of a conversation between two people. */
const trackFirstMessage = (
  channel: Pick<ChannelSnapshot, 'data' | 'state'> | undefined,
  user: { id: string; email: string } | undefined,
  translate: Translate,
) => {
  const data = channel?.data;
  if (!data || !user || !isNew(channel.state)) return null;
  const sender = { userId: user.id, userEmail: user.email };
  const { customType, listing } = data;
  if (customType === Direct) return makeDirectContactEvent({ event: GTMEventType.ChatDirect, ...sender });
  if (customType !== Listing || !listing) return null;
  return makeListingContactEvent({
    event: GTMEventType.ChatListing,
    listing: { ...listing, price: listing.price?.value, petId: getChannelPet(data)?.id },
    t: translate,
    ...sender,
  });
};

export const StreamChatTracking = { trackFirstMessage };

import { GTMEventType } from '@/services/analytics/GTMEventType';
import type { ChatChannelListing } from '@/shared-common/ChatChannelCustomData';
import { ChatConversationCustomTypes } from '@/shared-common/enums/ChatConversationCustomTypes';
import { makeListingTypeFilterUrlTranslation } from '@/shared-common/filters/listingTypeFilter';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { Translate } from '@/shared-common/Translate';
import { slugify } from '@/shared-common/urls/slugify';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelPet } from '@/shared-frontend/chat/channelSubject';
import { isPetContextSetMessage } from '@/shared-frontend/chat/messageKinds';

type User = { userId: string; userEmail: string };
/** `price` in cents. */
type PricedListing = Omit<ChatChannelListing, 'price'> & { price?: number; petId?: string };

export const makeDirectContactEvent = <TEvent extends string>({
  event,
  userId,
  userEmail,
}: User & { event: TEvent }) => ({ event, user_id: userId, user_email: userEmail });

export const makeListingContactEvent = <TEvent extends string>({
  event,
  listing,
  userId,
  userEmail,
  t,
}: User & { event: TEvent; listing: PricedListing; t: Translate }) => ({
  event,
  adv_id: listing.id,
  adv_category: listing.category,
  adv_type: listing.type,
  adv_price: listing.hidePrice ? undefined : listing.price,
  adv_city: listing.city,
  adv_level_2_slug: listing.category ? slugify(t(makeCategoryKey(listing.category))) : '',
  adv_type_slug: (listing.type && makeListingTypeFilterUrlTranslation(listing.type, t)) || '',
  user_id: userId,
  user_email: userEmail,
  pet_id: listing.petId,
});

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

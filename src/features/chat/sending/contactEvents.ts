import type { ChatChannelListing } from '@/shared-common/ChatChannelCustomData';
import { makeListingTypeFilterUrlTranslation } from '@/shared-common/filters/listingTypeFilter';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { Translate } from '@/shared-common/Translate';
import { slugify } from '@/shared-common/urls/slugify';

type User = { userId: string; userEmail: string };
/** `price` in cents. */
type Listing = Omit<ChatChannelListing, 'price'> & { price?: number; petId?: string };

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
}: User & { event: TEvent; listing: Listing; t: Translate }) => ({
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

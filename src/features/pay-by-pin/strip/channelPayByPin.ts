/*
 * Works out from a chat channel whether the viewer can be offered a purchase by PIN, who has
 * already bought, and whether the seller is eligible. It also reshapes the channel's listing for
 * the reservation. Nothing is stored between calls: each answer comes from the arguments alone.
 */
import type { ChatChannelListing } from '@/shared-common/ChatChannelCustomData';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { hasOngoingNegotiation } from '@/shared-frontend/chat/channelSubject';
import { transformPriceFromCents } from '@/shared-frontend/format/transformPriceFromCents';
import type { ReserveListing } from '../payByPinRoutes';

export type PayByPinChannel = Pick<ChannelSnapshot, 'id' | 'data'> & {
  state: Pick<ChannelSnapshot['state'], 'members'>;
};
type Viewer = { channel?: PayByPinChannel; currentUserId?: string };

export const isPayByPinEnabledForChannel = ({
  channel,
  currentUserId,
  isChatPayByPinEnabled,
}: Viewer & { isChatPayByPinEnabled: boolean }) => {
  const sellerId = channel?.data?.listing?.userId;
  // The check on sellerId matters: without it a channel with no listing would pass, since a known
  // user differs from undefined.
  return (
    isChatPayByPinEnabled &&
    !!channel &&
    !!currentUserId &&
    !!sellerId &&
    currentUserId !== sellerId &&
    !hasOngoingNegotiation(channel)
  );
};

/**
 * With no buyer recorded both flags are false. If the buyer is 'a', viewer 'a' gets the first
 * flag, and viewer 'b' or an unknown viewer the second.
 */
export const getChatPayByPinPurchaseStatus = ({ channel, currentUserId }: Viewer) => {
  const buyerId = channel?.data?.payByPinPurchasedByUserId;
  return {
    isPurchasedByCurrentUser: !!buyerId && buyerId === currentUserId,
    isPurchasedByOtherUser: !!buyerId && buyerId !== currentUserId,
  };
};

/**
 * A seller who isn't among the members, or whose flag is unset, counts as not eligible.
 */
export const isSellerEligibleForPayByPin = ({
  channel,
  sellerId,
}: {
  channel?: PayByPinChannel;
  sellerId?: string;
}) =>
  !!sellerId &&
  Object.values(channel?.state.members ?? {}).find(({ user }) => user?.id === sellerId)?.user
    ?.isPayByPinEligible === true;

const readAttributes = [
  Attribute.breed,
  Attribute.dateOfBirth,
  Attribute.numberOfMales,
  Attribute.numberOfFemales,
] as const;

/** The conversation's listing in the shape that a listing's page has. */
export const transformListingForPayByPin = (listing: ChatChannelListing): ReserveListing => ({
  id: listing.id,
  category: listing.category,
  generalInformation: { price: listing.price && { amount: transformPriceFromCents(listing.price.value) } },
  attributes: readAttributes.map((key) => ({ key, value: listing[key]?.toString() })),
  user: { id: listing.userId },
});

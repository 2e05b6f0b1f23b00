/*
 * Decides from a chat channel whether a purchase by PIN is offered, who has bought, and whether
 * the seller is eligible.
 */
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { hasOngoingNegotiation } from '@/shared-frontend/chat/channelSubject';

/**
 * Narrowed to the fields read here, so a caller can pass a plain object of this shape.
 */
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
  // The channel is checked before hasOngoingNegotiation receives it.
  return (
    isChatPayByPinEnabled &&
    !!channel &&
    !!currentUserId &&
    !!sellerId &&
    currentUserId !== sellerId &&
    !hasOngoingNegotiation(channel)
  );
};

export const getChatPayByPinPurchaseStatus = ({ channel, currentUserId }: Viewer) => {
  const buyerId = channel?.data?.payByPinPurchasedByUserId;
  // An unknown viewer of a purchased pet falls under the other user.
  return {
    isPurchasedByCurrentUser: !!buyerId && buyerId === currentUserId,
    isPurchasedByOtherUser: !!buyerId && buyerId !== currentUserId,
  };
};

/**
 * Strict comparison with true makes a missing member or flag count as not eligible.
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

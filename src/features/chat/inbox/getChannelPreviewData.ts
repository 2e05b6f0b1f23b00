import { ListingStatus } from '@/shared-common/enums/ListingStatus';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { getChannelMember, isBlockedUser } from '@/shared-frontend/chat/channelMembers';

/** How a conversation presents itself: to the buyer as the advert, to the seller as the buyer. */
export const getChannelPreviewData = (channel: ChannelSnapshot, client: { userID?: string }) => {
  const member = getChannelMember(channel, client);
  const { listing, name = '' } = channel.data ?? {};
  const isChannelBlocked = listing?.status === ListingStatus.Blocked || isBlockedUser(channel, member);
  const isBuyerView = listing !== undefined && listing.userId !== client.userID;
  const memberName = member?.user?.name ?? '';
  const isVerified = Boolean(member?.user?.idVerified);

  if (!listing) {
    return {
      title: memberName,
      subtitle: undefined,
      isBuyerView,
      isPremiumVisible: false,
      isIDVBadgeVisible: isVerified,
      isChannelBlocked,
      member,
    };
  }
  return {
    title: isBuyerView ? name : memberName,
    subtitle: isBuyerView ? memberName : name,
    isBuyerView,
    isPremiumVisible: !isBuyerView && Boolean(member?.user?.buyerVasMembership),
    isIDVBadgeVisible: isBuyerView && isVerified,
    isChannelBlocked,
    member,
  };
};

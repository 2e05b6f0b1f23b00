import { getMessagesOf, type Messages } from '../channelMembers';

/** Whether the seller has written anything, among the messages loaded. */
export const hasSellerRegularMessages = (channel: Messages): boolean => {
  const sellerId = channel.data?.listing?.userId;
  return !!sellerId && getMessagesOf(channel, sellerId).some(({ type }) => type !== 'system');
};

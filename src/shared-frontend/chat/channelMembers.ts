import type { ChannelSnapshot, ChatMember, ChatMessage } from './ChannelSnapshot';

type Members = { state?: Pick<ChannelSnapshot['state'], 'members'> };
export type Messages = Pick<ChannelSnapshot, 'data'> & { state?: Pick<ChannelSnapshot['state'], 'messages'> };
type Asker = { userID?: string };

const getUserId = (member: ChatMember) => member.user?.id ?? member.user_id;

/** The other one of the two who talk. */
export const getChannelMember = (channel: Members, { userID }: Asker): ChatMember | undefined =>
  Object.values(channel.state?.members ?? {}).find((member) => getUserId(member) !== userID);

export const isBlockedUser = (channel: Members, member?: ChatMember): boolean => {
  const id = member && getUserId(member);
  return id !== undefined && channel.state?.members?.[id]?.shadow_banned === true;
};

export const getMessagesOf = (channel: Messages, userId: string): readonly ChatMessage[] =>
  (channel.state?.messages ?? []).filter(({ user, type }) => user?.id === userId && type !== 'deleted');

/** Whether what this user writes next is the seller's first word. */
export const isFirstSellerMessage = (channel: Messages, { userID }: Asker): boolean => {
  const sellerId = channel.data?.listing?.userId;
  return !!sellerId && sellerId === userID && getMessagesOf(channel, sellerId).length === 0;
};

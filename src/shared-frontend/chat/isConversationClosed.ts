import type { ChannelSnapshot } from './ChannelSnapshot';

export type ClosableConversation = Pick<ChannelSnapshot, 'data'> & {
  state: Pick<ChannelSnapshot['state'], 'members'>;
};

/** Whether the safety team has frozen it, or one of its members has blocked the other. */
export const isConversationClosed = ({ data, state: { members } }: ClosableConversation) =>
  data?.frozen === true || Object.values(members).some(({ shadow_banned }) => shadow_banned);

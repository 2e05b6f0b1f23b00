import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

/** Whoever has blocked the other, nobody rings anybody; nor where the safety team has frozen the conversation. */
export const canCallMembers = ({ data, state: { members } }: Pick<ChannelSnapshot, 'data' | 'state'>) =>
  !data?.frozen && Object.values(members).every(({ shadow_banned }) => !shadow_banned);

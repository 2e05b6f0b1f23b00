import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';

/** Whoever has blocked the other, nobody rings anybody. */
export const canCallMembers = ({ state: { members } }: Pick<ChannelSnapshot, 'state'>) =>
  Object.values(members).every(({ shadow_banned }) => !shadow_banned);

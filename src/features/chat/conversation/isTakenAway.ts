import type { ChatEvent } from '@/platform/chatClient';

const endings: readonly string[] = [
  'channel.deleted',
  'notification.channel_deleted',
  'notification.removed_from_channel',
];

/** Whether a conversation is no longer this person's. */
export const isTakenAway = (
  { type, cid, queriedChannels }: ChatEvent,
  { channelId, userId }: { channelId: string; userId?: string },
) =>
  (endings.includes(type) && cid === `messaging:${channelId}`) ||
  // Deleted while the connection was lost: the kit watches it again, which makes an empty one without members. A missing
  // list alone proves nothing: an answer with a conversation's mere data has none either, but it has their number.
  Boolean(
    queriedChannels?.channels.some(
      ({ channel, members }) =>
        channel.id === channelId &&
        !channel.member_count &&
        !members?.some(({ user }) => user?.id === userId),
    ),
  );

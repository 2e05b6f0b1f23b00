import { hour } from '../../world/time';
import { nowIn, type World } from '../../world/World';
import type { Conversation } from '../records';
import { writeMessage } from '../writeMessage';

/** So many hours ago somebody wrote, or something happened. */
export type Step =
  | [hoursAgo: number, userId: string, text: string, attachments?: object[]]
  | [hoursAgo: number, happen: () => void];

/** Lets a conversation come about as it would have, by the same functions, and be read by all but one. */
export const tellStory = (
  world: World,
  conversation: Conversation,
  steps: readonly Step[],
  unread?: { by: string; count: number },
) => {
  const [start, { clockOffset }] = [nowIn(world) - ((steps[0]?.[0] ?? 0) + 1) * hour, world];
  conversation.createdAt = start;
  conversation.updatedAt = start;
  for (const step of steps) {
    world.clockOffset = clockOffset - step[0] * hour;
    if (typeof step[1] === 'function') step[1]();
    else writeMessage(world, conversation, { userId: step[1], text: step[2], attachments: step[3] });
  }
  world.clockOffset = clockOffset;
  for (const [userId, member] of conversation.members) {
    const unreadCount = userId === unread?.by ? unread.count : 0;
    member.joinedAt = start;
    member.lastRead = conversation.messages.at(-1 - unreadCount)?.createdAt ?? start;
  }
};

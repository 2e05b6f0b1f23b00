import type { ChatEvent } from '@/platform/chatClient';
import { isTakenAway } from './isTakenAway';

const queried = (id: string, member_count: number, userIds: string[]) => {
  const members = userIds.map((userId) => ({ user: { id: userId } }));
  return {
    type: 'channels.queried',
    queriedChannels: { channels: [{ channel: { id, member_count }, members }] },
  };
};

test.each([
  ['was deleted', { type: 'channel.deleted', cid: 'messaging:c' }, true],
  ['stays when another one was deleted', { type: 'channel.deleted', cid: 'messaging:d' }, false],
  ['was made anew by watching it', queried('c', 0, []), true],
  ['stays when it is loaded again', queried('c', 2, ['ann', 'bob']), false],
  ['stays when only its data is asked for, as when it gets frozen', queried('c', 2, []), false],
])('an open conversation %s', (_name, event, expected) => {
  // What is read of an event here.
  expect(isTakenAway(event as ChatEvent, { channelId: 'c', userId: 'ann' })).toBe(expected);
});

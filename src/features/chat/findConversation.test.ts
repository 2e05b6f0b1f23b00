import type { ChatClient } from '@/platform/chatClient';
import { findConversation } from './findConversation';

afterEach(() => jest.useRealTimers());

test.each([
  ['one that the service finds at once', { lag: 0, hidden: undefined }, 1],
  ['one that was begun just now', { lag: 1500, hidden: undefined }, 1],
  ['one that this person had deleted', { lag: 0, hidden: true }, 1],
  ['none that is gone', { lag: Number.POSITIVE_INFINITY, hidden: undefined }, 0],
])('finds %s', async (_name, { lag, hidden }, found) => {
  jest.useFakeTimers();
  const start = Date.now();
  // What is asked of a client here.
  const client = {
    queryChannels: async (wanted: { hidden?: boolean }) =>
      wanted.hidden === hidden && Date.now() - start >= lag ? [{ id: 'c' }] : [],
  } as unknown as ChatClient;
  const search = findConversation(client, 'c');
  await jest.advanceTimersByTimeAsync(10_000);
  expect([await search].filter(Boolean)).toHaveLength(found);
});

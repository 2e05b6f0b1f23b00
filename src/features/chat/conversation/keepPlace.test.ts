import { StreamChat } from 'stream-chat';
import { keepMessages } from '../keepMessages';
import { keepPlace } from './keepPlace';

const say = (week: number) => ({
  id: `week ${week}`,
  text: '',
  created_at: new Date(week * 1000).toISOString(),
});
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

type Case = [name: string, isOpen: boolean, loaded: number[], expected: number[]];
test.each<Case>([
  ['keeps the pages to which one has read back while it is open', true, range(30, 54), range(1, 54)],
  ['has no gap where more than a page has come meanwhile', true, range(60, 84), range(60, 84)],
  // Nobody would tell that something in them was deleted.
  ['forgets them once it is closed', false, range(30, 54), range(30, 54)],
])('a conversation %s', async (_name, isOpen, loaded, expected) => {
  const client = new StreamChat('key');
  Object.assign(client, { user: { id: 'ann' }, userID: 'ann' });
  keepMessages(client);
  const channel = client.channel('messaging', 'c');
  const load = (weeks: number[], skipInitialization?: string[]) => {
    const messages = weeks.map(say);
    const answer = { channels: [{ channel: { id: 'c', type: 'messaging', cid: channel.cid }, messages }] };
    jest.spyOn(client, 'queryChannelsRequestWithResponse').mockResolvedValue(answer as never);
    return client.queryChannels({}, [], {}, { skipInitialization });
  };
  await load(range(1, 50));
  const close = isOpen ? keepPlace(client, channel) : undefined;
  client.dispatchEvent({ type: 'connection.changed', online: true });
  // The open view asks by itself, and may have its answer before the list.
  if (isOpen) await load(loaded);
  await load(loaded, []);
  expect(channel.state.messages.map(({ id }) => id)).toEqual(expected.map((week) => `week ${week}`));
  close?.();
});

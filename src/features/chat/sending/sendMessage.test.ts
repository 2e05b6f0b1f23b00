import { type MessageResponse, StreamChat } from 'stream-chat';
import { sendMessage } from './sendMessage';

const refusal = new Error('a message with ID m already exists');
const lost = new Error('timeout of 10000ms exceeded');

type Case = [
  name: string,
  failure: Error,
  place: { told?: string; toldLate?: string; stored?: string },
  expected: string,
];
test.each<Case>([
  ['it was told of before the answer was given up', lost, { told: 'm' }, 'event'],
  ['another one was told of, and this one is found', lost, { told: 'n', stored: 'm' }, 'service'],
  ['it is sent again and refused, since it is there', refusal, { stored: 'm' }, 'service'],
  ['it is told of while the search for it fails', lost, { toldLate: 'm' }, 'event'],
  ['it is nowhere, or nobody can look', lost, {}, lost.message],
])('a message that fails: %s', async (_name, failure, { told, toldLate, stored }, expected) => {
  const client = new StreamChat('key');
  const user = { id: 'ann' };
  Object.assign(client, { user, userID: user.id });
  const channel = client.channel('messaging', 'c');
  const say = (id: string, text: string) =>
    ({ id, text, user, created_at: '2027-01-31T12:00:00Z' }) as unknown as MessageResponse;
  const tell = (id?: string) => {
    if (id) client.dispatchEvent({ type: 'message.new', cid: channel.cid, user, message: say(id, 'event') });
  };
  // As the kit leaves one that is sent again.
  channel.state.addMessageSorted(say('m', 'hello'));
  jest.spyOn(channel, 'sendMessage').mockImplementation(async () => {
    expect(channel.state.findMessage('m')?.status).toBe('sending');
    tell(told);
    throw failure;
  });
  jest.spyOn(client, 'getMessage').mockImplementation(async (id) => {
    tell(toldLate);
    if (id !== stored) throw new Error('Network Error');
    return { message: say(id, 'service'), duration: '' };
  });
  const answer = await sendMessage(channel, { id: 'm', text: 'hello' }).then(
    ({ message }) => message.text,
    ({ message }) => message,
  );
  expect(answer).toBe(expected);
});

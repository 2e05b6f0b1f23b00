import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Channel, type Event, StreamChat } from 'stream-chat';
import type { Command } from '../control/Command';
import { listen } from '../http/listen';
import { makeServices } from '../services';

let server: Awaited<ReturnType<typeof listen>>;
const clients: StreamChat[] = [];

before(async () => {
  server = await listen(0, makeServices('brindlewick'));
});
after(async () => {
  await Promise.all(clients.map((client) => client.disconnectUser()));
  server.close();
});

const post = async (path: string, body: object, authorization = '') => {
  const headers = { 'content-type': 'application/json', authorization };
  const response = await fetch(`${server.address}${path}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return response.json();
};
const command = (wanted: Command) => post('/control', wanted);

/** Signs a person in to the marketplace and to its chat. */
const connect = async (name: string) => {
  const { tokens } = await command({ person: { email: `${name}@demo.example` } });
  const ask = async (query: string) => (await post('/api/graphql', { query }, tokens.accessToken.token)).data;
  const { me, getAccessToken } = await ask('{ me { id } getAccessToken(input: {}) { accessToken } }');
  const client = new StreamChat('local', { allowServerSideConnect: true });
  client.setBaseURL(`${server.address}/chat-service`);
  const connected = await client.connectUser({ id: me.id }, getAccessToken.accessToken);
  clients.push(client);
  return { client, ask, unread: connected?.me?.total_unread_count };
};

const next = (source: Channel | StreamChat, type: Event['type']) =>
  new Promise<Event>((resolve) => {
    const { unsubscribe } = source.on(type, (event: Event) => {
      unsubscribe();
      resolve(event);
    });
  });

test('two people write to each other, and the marketplace has its say', async () => {
  const [buyer, breeder] = [await connect('buyer'), await connect('breeder')];
  assert.equal(buyer.unread, 4);
  const inbox = { members: { $in: [buyer.client.userID ?? ''] }, last_message_at: { $exists: true } };
  const channels = await buyer.client.queryChannels(inbox, { last_message_at: -1 }, { limit: 10 });
  assert.equal(channels.length, 10);
  const channel = channels.find(
    ({ state }) => breeder.client.userID && breeder.client.userID in state.members,
  );
  assert(channel?.id, 'a conversation of the two');

  const notice = next(breeder.client, 'notification.message_new');
  const { message } = await channel.sendMessage({ text: 'Is there room for one more?' });
  assert.equal((await notice).message?.text, message.text);

  const other = breeder.client.channel('messaging', channel.id);
  await other.watch();
  const [typing, read] = [next(channel, 'typing.start'), next(channel, 'message.read')];
  await other.keystroke();
  await other.markRead();
  assert.equal((await typing).user?.id, breeder.client.userID);
  assert.equal((await read).last_read_message_id, message.id);

  const [updated, system] = [next(other, 'channel.updated'), next(other, 'message.new')];
  await command({
    chat: { channelId: channel.id, negotiation: { status: 'Requested', initiatedBy: 'Buyer' } },
  });
  const { channel: data } = await updated;
  const negotiation = data && Reflect.get(data, 'negotiation');
  assert.equal(negotiation.details.status, 'Requested');
  const posted = (await system).message;
  assert(posted && Date.parse(posted.created_at ?? '') >= Date.parse(negotiation.startedAt));
  assert.equal(Reflect.get(posted, 'custom_type'), 'Requested');
});

test('what a blocked member writes reaches nobody else', async () => {
  const [breeder, member] = [await connect('breeder'), await connect('member')];
  const [own] = await member.client.queryChannels({}, { last_message_at: -1 }, {});
  assert(own?.id);
  const other = breeder.client.channel('messaging', own.id);
  await other.watch();
  await other.shadowBan(member.client.userID ?? '', {});
  await own.sendMessage({ text: 'Can you read this?' });
  await other.watch();
  assert.notEqual(other.lastMessage()?.text, 'Can you read this?');
  await other.removeShadowBan(member.client.userID ?? '');
  await own.sendMessage({ text: 'And this?' });
  await other.watch();
  assert.equal(other.lastMessage()?.text, 'And this?');
});

test('a deleted conversation comes back empty with the next message', async () => {
  const { client } = await connect('buyer');
  const [channel] = await client.queryChannels({}, { last_message_at: -1 }, { limit: 1 });
  assert(channel?.id);
  await channel.hide(null, true);
  const list = async () =>
    (await client.queryChannels({}, { last_message_at: -1 }, { limit: 30 })).map(({ id }) => id);
  assert(!(await list()).includes(channel.id));
  await command({
    chat: { channelId: channel.id, write: { as: 'rescue@demo.example', text: 'Hello again' } },
  });
  assert((await list()).includes(channel.id));
  const { messages } = await client.channel('messaging', channel.id).query({ messages: { limit: 100 } });
  assert.deepEqual(
    messages.map(({ text }) => text),
    ['Hello again'],
  );
});

test('a stranger gets neither a connection nor a conversation', async () => {
  const [buyer, newcomer] = [await connect('buyer'), await connect('newcomer')];
  const [channel] = await buyer.client.queryChannels({}, {}, { limit: 1 });
  await assert.rejects(newcomer.client.channel('messaging', channel?.id).watch(), { status: 403 });
  const forged = new StreamChat('local', { allowServerSideConnect: true });
  clients.push(forged);
  forged.setBaseURL(`${server.address}/chat-service`);
  const claims = Buffer.from(JSON.stringify({ user_id: buyer.client.userID })).toString('base64url');
  await assert.rejects(forged.connectUser({ id: buyer.client.userID ?? '' }, `e30.${claims}.e30`));
  const { openDirectConversation } = await newcomer.ask(
    `mutation { openDirectConversation(input: { userId: "${buyer.client.userID}" }) { channelId } }`,
  );
  assert.equal(openDirectConversation, null);
});

test('it refuses what the hosted chat refuses, and makes what is missing', async () => {
  const { client, ask } = await connect('buyer');
  const [channel] = await client.queryChannels({}, {}, { limit: 1 });
  const message = { id: 'sent-before', text: 'Hello' };
  await channel?.sendMessage(message);
  await assert.rejects(async () => channel?.sendMessage(message), /already exists/);
  assert.deepEqual((await client.channel('messaging', 'deleted-long-ago').watch()).members, []);

  await command({ chat: { tokenSeconds: 60 } });
  const userId = client.userID ?? '';
  await client.disconnectUser();
  let tokens = 0;
  await client.connectUser({ id: userId }, async () => {
    tokens += 1;
    return (await ask('{ getAccessToken(input: {}) { accessToken } }')).getAccessToken.accessToken;
  });
  await command({ clock: '+2m' });
  await client.queryChannels({}, {}, { limit: 1 });
  assert.equal(tokens, 2);
});

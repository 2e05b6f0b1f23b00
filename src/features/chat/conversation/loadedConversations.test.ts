import { StreamChat } from 'stream-chat';
import { isOutdated, noteLoadedConversations } from './loadedConversations';

test('a conversation is up to date only while the connection lasts over which it was loaded', () => {
  const client = new StreamChat('key');
  const connection = { isHealthy: true };
  Object.assign(client, { user: { id: 'ann' }, userID: 'ann', wsConnection: connection });
  const conversation = client.channel('messaging', 'c');
  noteLoadedConversations(client);
  const connect = () => client.dispatchEvent({ type: 'connection.changed', online: true });
  const load = () =>
    client.dispatchEvent({
      type: 'channels.queried',
      queriedChannels: { channels: [{ channel: { cid: conversation.cid } } as never] },
    });
  const steps = [
    connect,
    load,
    // The app goes to the background.
    () => {
      connection.isHealthy = false;
    },
    () => {
      connection.isHealthy = true;
      connect();
    },
    load,
  ];
  const answers = steps.map((step) => {
    step();
    return isOutdated(conversation);
  });
  expect(answers).toEqual([true, false, true, true, false]);
});

import { StableWSConnection } from 'stream-chat';
import { WebSocket } from 'ws';
import { loadChatClient } from './chatClient';

test('a connection begun anew without a token fails quietly', async () => {
  Object.assign(globalThis, { WebSocket });
  const client = await loadChatClient('key');
  const loadToken = jest.spyOn(client.tokenManager, 'loadToken').mockRejectedValue(new Error('offline'));
  const connection = new StableWSConnection({ client });
  await connection._reconnect({ interval: 1, refreshToken: true });
  expect(loadToken).toHaveBeenCalledTimes(1);
});

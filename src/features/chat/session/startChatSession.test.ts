import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { ChatClient } from '@/platform/chatClient';
import { endChatConnection } from './chatConnection';
import { startChatSession } from './startChatSession';

/** Keeps a user as the chat's own client does: from the first moment of connecting until it is told to let go. */
const makeClient = (connect: (id: string) => Promise<unknown> = async () => ({})) => {
  const steps: string[] = [];
  const client = {
    activeChannels: {},
    userID: undefined as string | undefined,
    setUserPromise: null as Promise<unknown> | null,
    connectUser: ({ id }: { id: string }) => {
      steps.push(`connect ${id}`);
      client.userID = id;
      client.setUserPromise = connect(id);
      return client.setUserPromise;
    },
    disconnectUser: async () => {
      steps.push(`disconnect ${client.userID}`);
      client.userID = undefined;
    },
  };
  return { client: client as unknown as ChatClient, steps };
};

const start = (client: ChatClient, userId: string, options: object = {}) => {
  const seen: unknown[] = [];
  const run = startChatSession({
    userId,
    client: Promise.resolve(client),
    fetchToken: async () => 'token',
    isWanted: () => true,
    onSettled: (handedOut) => seen.push(handedOut ? 'handed out' : 'failed'),
    onError: ({ message }, { shouldLogoutUser }) => seen.push([message, shouldLogoutUser]),
    ...options,
  });
  return run.then(() => seen);
};

const refused = new CombinedGraphQLErrors({ errors: [{ message: 'authenticate.notAuthorized' }] });
const noToken = 'Failed to fetch access token for Stream Chat';

test.each([
  ['a refusal ends the session', async () => Promise.reject(refused), [[noToken, true]]],
  ['an answer without a token ends it too', async () => null, [[noToken, true]]],
  [
    'no answer leaves everybody signed in',
    async () => Promise.reject(new TypeError('Failed to fetch')),
    [[noToken, false], 'failed'],
  ],
])('the token: %s', async (_name, fetchToken, expected) => {
  const { client, steps } = makeClient();
  expect(await start(client, 'ann', { fetchToken })).toEqual(expected);
  expect(steps).toEqual([]);
});

test('two who ask at once share one connection, and lose it together', async () => {
  let refuse = (_: Error) => {};
  const { client, steps } = makeClient(
    () =>
      new Promise((_, reject) => {
        refuse = reject;
      }),
  );
  const first = start(client, 'ann');
  expect(await start(client, 'ann')).toEqual(['handed out']);
  refuse(new Error('No connection'));
  expect(await first).toEqual(['failed', ['No connection', false]]);
  expect(steps).toEqual(['connect ann', 'disconnect ann']);
  expect(client.setUserPromise).toBeNull();
});

test('the next person waits for the end of the last one, whose late token connects nobody', async () => {
  const { client, steps } = makeClient();
  await start(client, 'ann');
  let endSignOut = () => {};
  const signedOut = new Promise<void>((resolve) => {
    endSignOut = resolve;
  });
  endChatConnection(() => client, signedOut);
  let isSignedIn = true;
  const late = start(client, 'ann', { isWanted: () => isSignedIn });
  const next = start(client, 'ben');
  isSignedIn = false;
  await Promise.resolve();
  expect(steps).toEqual(['connect ann']);
  endSignOut();
  expect(await next).toEqual(['handed out']);
  expect(await late).toEqual([]);
  expect(steps).toEqual(['connect ann', 'disconnect ann', 'connect ben']);
});

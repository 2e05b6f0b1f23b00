import type { AddressInfo } from 'node:net';
import { StreamVideoClient } from '@stream-io/video-client';
import { WebSocket, WebSocketServer } from 'ws';
import { appState } from './appState';
import type { CallAccess } from './Call';
import { endCallClient, getCallClient } from './callConnection';

jest.mock('./pause', () => ({ pause: async () => {} }));
let mockTellState: (state: string) => void = () => {};
jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
  mockTellState = listener as typeof mockTellState;
  return () => {};
});

// The kit leaves some behind, for which the run would wait.
const { setTimeout: setTimer } = globalThis;
jest.spyOn(globalThis, 'setTimeout').mockImplementation((run, time) => setTimer(run, time).unref());

const EXPIRED = 40;
const INTERNAL = 9;

/** The service as the kit's own client meets it: each connection gets the next answer, the last one stays. */
let answers: (number | 'welcome')[] = [];
/** Who has come, and with which token. */
let visits: string[] = [];
const server = new WebSocketServer({ port: 0 });
server.on('connection', (socket) =>
  socket.on('message', (text) => {
    const { token, user_details } = JSON.parse(String(text));
    if (!token) return;
    visits.push(`${user_details.id} ${JSON.parse(atob(token.split('.')[1])).count}`);
    const code = answers.length > 1 ? answers.shift() : answers[0];
    const answer =
      code === 'welcome'
        ? { type: 'connection.ok', connection_id: 'c', me: user_details }
        : { type: 'connection.error', error: { code, message: 'no', StatusCode: 400 } };
    socket.send(JSON.stringify(answer));
  }),
);
afterAll(() => {
  for (const socket of server.clients) socket.terminate();
  server.close();
});

const kit = {
  StreamVideoClient: class extends StreamVideoClient {
    constructor(apiKey: string, options: object) {
      const baseURL = `http://localhost:${(server.address() as AddressInfo).port}`;
      const adapter = async ({ params }: { params: object }) => ({ status: 200, data: params });
      super(apiKey, {
        ...options,
        baseURL,
        adapter: adapter as never,
        WebSocketImpl: WebSocket as never,
        logLevel: 'error',
      });
    }
  },
};

const accessOf = (id: string): CallAccess => {
  let count = 0;
  const getToken = async () => {
    count += 1;
    return `.${btoa(JSON.stringify({ user_id: id, count }))}.`;
  };
  return { apiKey: 'key', user: { id }, getToken };
};

const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 20));
};

const connectAs = async (id: string) => {
  const client = getCallClient(kit as never, accessOf(id));
  await until(() => client.state.connectedUser !== undefined);
  return client;
};

beforeEach(() => {
  visits = [];
});

test('a service that is away for long, and a token that has expired, end in a connection', async () => {
  answers = [...Array(6).fill(INTERNAL), EXPIRED, 'welcome'];
  const client = await connectAs('ann');
  expect(visits).toHaveLength(8);
  // A push asks for the client, too.
  expect(getCallClient(kit as never, accessOf('ann'))).toBe(client);

  // What the kit takes for final is mended when the app comes to the front, and by a push.
  for (const wake of [() => mockTellState('active'), () => getCallClient(kit as never, accessOf('ann'))]) {
    answers = [INTERNAL, 'welcome'];
    visits = [];
    for (const socket of server.clients) socket.close(1011);
    await until(() => visits.length === 1);
    const { wsConnection } = client.streamClient;
    await until(() => wsConnection?.isConnecting === false);
    wake();
    await until(() => client.streamClient.wsConnection?.isHealthy === true);
  }
  endCallClient(client);
});

test('whoever signs out is tried no longer, and the next person gets a client of their own', async () => {
  answers = [INTERNAL];
  const first = getCallClient(kit as never, accessOf('ann'));
  await until(() => visits.length > 2);
  endCallClient(first);
  answers = ['welcome'];
  visits = [];
  const second = await connectAs('ben');
  expect(second).not.toBe(first);
  expect(visits).toContain('ben 1');
  // A try that was under way may have been answered still.
  await until(() => first.state.connectedUser === undefined);
  expect(visits.filter((visit) => visit.startsWith('ann')).length).toBeLessThan(2);
  endCallClient(second);
});

test('what is asked before there is a connection, in a try or between two, is answered with the first one', async () => {
  answers = [INTERNAL];
  const client = getCallClient(kit as never, accessOf('ann'));
  const requests: Promise<unknown>[] = [];
  await until(() => {
    requests.push(client.streamClient.get('/call'));
    return visits.length > 3;
  });
  answers = ['welcome'];
  const asked = await Promise.all(requests);
  expect(asked).toEqual(requests.map(() => expect.objectContaining({ connection_id: 'c' })));
  endCallClient(client);
});

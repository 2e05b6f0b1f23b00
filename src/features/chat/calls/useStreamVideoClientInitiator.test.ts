import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { CallAccess } from '@/platform/Call';
import { calls } from '@/platform/calls';
import { logger } from '@/services/logger/logger';
import { setPersonId } from '@/services/session/person';
import { GetStreamChatTokenDocument } from '../chat.generated';
import { useStreamVideoClientInitiator } from './useStreamVideoClientInitiator';

const mockQuery = jest.fn();
jest.mock('@apollo/client/react', () => {
  const client = { query: (options: object) => mockQuery(options) };
  return { useApolloClient: () => client };
});
const mockReturns = new Set<() => void>();
jest.mock('@/services/network/onReturn', () => ({
  onReturn: (listener: () => void) => {
    mockReturns.add(listener);
    return () => mockReturns.delete(listener);
  },
}));
let mockStart = Promise.resolve();
jest.mock('@/platform/startIsOver', () => ({ startIsOver: () => mockStart }));
jest.mock('@/platform/push', () => ({ push: { deleteToken: async () => {} } }));
let mockTellPush = () => {};
jest.mock('@/platform/calls', () => ({
  calls: {
    loadClient: jest.fn(),
    callComes: () =>
      new Promise<void>((resolve) => {
        mockTellPush = resolve;
      }),
  },
}));

const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 20)));

/** The API as it answers whoever is signed in there. */
const answerAs = (id: string) =>
  mockQuery.mockImplementation(async ({ query }) => ({
    data:
      query === GetStreamChatTokenDocument
        ? { getAccessToken: { accessToken: `token of ${id}` } }
        : { getMyInformation: { id } },
  }));

/** What happens to the clients, in order. */
let events: string[] = [];

beforeEach(() => {
  events = [];
  jest.mocked(calls.loadClient).mockImplementation(async ({ user }: CallAccess) => {
    events.push(`${user.id} connects`);
    return {
      userId: user.id,
      place: async () => {},
      disconnect: () => {
        events.push(`${user.id} leaves`);
      },
    };
  });
});
afterEach(async () => {
  act(() => setPersonId(undefined));
  await settle();
});

const use = (enabled = true) =>
  renderHook((props: { enabled: boolean }) => useStreamVideoClientInitiator(props), {
    initialProps: { enabled },
  });

test('the next person connects once the last one has left', async () => {
  setPersonId('ann');
  answerAs('ann');
  const { result } = use();
  await waitFor(() => expect(result.current?.userId).toBe('ann'));
  answerAs('ben');
  act(() => setPersonId('ben'));
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current?.userId).toBe('ben'));
  expect(events).toEqual(['ann connects', 'ann leaves', 'ben connects']);
});

test('whoever opens the app to answer a call waits for nothing else', async () => {
  mockStart = new Promise(() => {});
  setPersonId('ann');
  answerAs('ann');
  const { result } = use();
  await settle();
  expect(result.current).toBeUndefined();
  // The push may come while the app is starting already.
  mockTellPush();
  await waitFor(() => expect(result.current?.userId).toBe('ann'));
  mockStart = Promise.resolve();
});

test('an answer for somebody else connects nobody', async () => {
  setPersonId('ben');
  answerAs('ann');
  use();
  await settle();
  expect(events).toEqual([]);
});

test('a client stays when calls are switched off; without them there is none', async () => {
  setPersonId('ann');
  answerAs('ann');
  const { result, rerender } = use(false);
  await settle();
  expect(events).toEqual([]);
  rerender({ enabled: true });
  await waitFor(() => expect(result.current?.userId).toBe('ann'));
  rerender({ enabled: false });
  await settle();
  expect(result.current?.userId).toBe('ann');
});

test('a start without a network is made up for on the return, once', async () => {
  setPersonId('ann');
  jest.spyOn(logger, 'recordError').mockImplementation();
  mockQuery.mockRejectedValue(new TypeError('Failed to fetch'));
  const { result } = use();
  await waitFor(() => expect(mockReturns.size).toBe(1));
  answerAs('ann');
  act(() => {
    for (const listener of mockReturns) listener();
  });
  await waitFor(() => expect(result.current?.userId).toBe('ann'));
  expect(mockReturns.size).toBe(0);
});

test('a request that got lost is sent again, also while the network stays', async () => {
  jest.useFakeTimers();
  setPersonId('ann');
  jest.spyOn(logger, 'recordError').mockImplementation();
  mockQuery.mockRejectedValue(new TypeError('Failed to fetch'));
  const { result } = use();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  answerAs('ann');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current?.userId).toBe('ann');
  jest.useRealTimers();
});

import type { NotificationEvent } from '@/platform/NotificationService';
import { notifications } from '@/platform/notifications';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { setPersonId } from '@/services/session/person';
import { setPendingChatNotificationOpen } from './notifications/pendingChatNotificationOpen';
import { receiveBackgroundEvent } from './notifications/receivePushes';
import { setupChatNotificationNavigation } from './setupChatNotificationNavigation';

jest.mock('@/platform/calls', () => require('@/platform/calls.web'));
jest.mock('@/platform/notifications', () => ({
  notifications: {
    isPress: () => true,
    getInitial: jest.fn(async () => undefined),
    onForegroundEvent: jest.fn(() => () => {}),
  },
}));
let mockTellState: (state: string) => void = () => {};
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    onChange: (listener: typeof mockTellState) => {
      mockTellState = listener;
      return () => {};
    },
  },
}));
jest.useFakeTimers();

const storage = MobileAuthTokenStorage.getInstance();
const hold = jest.spyOn(storage, 'getAuthToken').mockReturnValue(undefined);
const signIn = () => {
  hold.mockReturnValue({ token: 'a', refreshToken: 'b' });
  storage.notifyListeners();
};

let end = () => {};
const start = () => {
  const navigate = jest.fn();
  end = setupChatNotificationNavigation({ isReady: () => true, navigate });
  const press = (channelId: string, id?: string, receiverId?: string) => {
    const notification = { id, data: { channelId, receiverId } };
    const event: NotificationEvent = { type: 1, detail: { notification } };
    jest.mocked(notifications.onForegroundEvent).mock.lastCall?.[0](event);
  };
  const opened = () => navigate.mock.calls.map(([, { params }]) => params.params?.channelId ?? params.screen);
  return { press, opened };
};

beforeEach(() => hold.mockReturnValue(undefined));
afterEach(() => end());

test('a tap waits for the session that is being restored, once', () => {
  const { press, opened } = start();
  press('one');
  storage.notifyListeners();
  expect(opened()).toEqual([]);
  signIn();
  jest.runAllTimers();
  expect(opened()).toEqual(['one']);
});

test('without a session the chat opens after 5 seconds, and its guard takes over', () => {
  const { press, opened } = start();
  press('one');
  jest.advanceTimersByTime(4999);
  expect(opened()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(opened()).toEqual(['one']);
});

test('what began before the end opens nothing after it', () => {
  const { press, opened } = start();
  press('one');
  end();
  signIn();
  jest.runAllTimers();
  expect(opened()).toEqual([]);
});

const pressOf = (id: string) => ({ id, data: { channelId: 'one' } });

test.each([
  ['first as the one that has started it', 0, 500],
  ['first as an event', 500, 0],
])('a tap that starts the app is told twice, %s, and opens once', async (_name, initialAt, eventAt) => {
  signIn();
  const notification = pressOf(`started ${eventAt}`);
  const later = <Value>(time: number, value?: Value) =>
    new Promise<Value | undefined>((resolve) => setTimeout(() => resolve(value), time));
  jest.mocked(notifications.getInitial).mockReturnValueOnce(later(initialAt, notification));
  const { opened } = start();
  later(eventAt).then(() => receiveBackgroundEvent({ type: 1, detail: { notification } }));
  await jest.advanceTimersByTimeAsync(499);
  expect(opened()).toEqual(['one']);
  await jest.advanceTimersByTimeAsync(1);
  mockTellState('active');
  expect(opened()).toEqual(['one']);
});

test('a tap opens nothing for whoever has signed in since', () => {
  const { press, opened } = start();
  press('one', 'n-1', 'ann');
  setPersonId('ben');
  signIn();
  press('two', 'n-2', 'ben');
  expect(opened()).toEqual(['two']);
});

test('what was opened before the app was left doesn’t open again when an update restarts it', async () => {
  signIn();
  start();
  // The kit gives the last press once, whoever asks.
  jest.mocked(notifications.getInitial).mockResolvedValueOnce(pressOf('before the update'));
  mockTellState('background');
  end();
  const { opened } = start();
  await jest.advanceTimersByTimeAsync(0);
  expect(opened()).toEqual([]);
});

test('the last tap in the background counts, and one on the start without a conversation opens the inbox', async () => {
  signIn();
  setPendingChatNotificationOpen({ channelId: 'one' });
  setPendingChatNotificationOpen({ channelId: 'two' });
  jest.mocked(notifications.getInitial).mockResolvedValueOnce({ data: {} });
  const { opened } = start();
  await Promise.resolve();
  await Promise.resolve();
  expect(opened()).toEqual(['two', 'StreamChatChannelList']);
});

import type { NotificationEvent } from '@/platform/NotificationService';
import { notifications } from '@/platform/notifications';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import {
  getAndClearPendingChatNotificationOpen,
  setPendingChatNotificationOpen,
} from './notifications/pendingChatNotificationOpen';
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
jest.useFakeTimers();

const storage = MobileAuthTokenStorage.getInstance();
const hold = jest.spyOn(storage, 'getAuthToken').mockReturnValue(undefined);
const signIn = () => {
  hold.mockReturnValue({ token: 'a', refreshToken: 'b' });
  storage.notifyListeners();
};

const start = () => {
  const navigate = jest.fn();
  const end = setupChatNotificationNavigation({ isReady: () => true, navigate });
  const press = (channelId: string, id?: string) => {
    const event: NotificationEvent = { type: 1, detail: { notification: { id, data: { channelId } } } };
    jest.mocked(notifications.onForegroundEvent).mock.lastCall?.[0](event);
  };
  const opened = () => navigate.mock.calls.map(([, { params }]) => params.params?.channelId ?? params.screen);
  return { end, press, opened };
};

beforeEach(() => hold.mockReturnValue(undefined));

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
  const { end, press, opened } = start();
  press('one');
  end();
  signIn();
  jest.runAllTimers();
  expect(opened()).toEqual([]);
});

test('a tap that starts the app is told twice and opens once', async () => {
  signIn();
  const notification = { id: 'n-1', data: { channelId: 'one' } };
  jest.mocked(notifications.getInitial).mockResolvedValueOnce(notification);
  const { press, opened } = start();
  await jest.advanceTimersByTimeAsync(500);
  press('one', 'n-1');
  await receiveBackgroundEvent({ type: 1, detail: { notification } });
  expect(getAndClearPendingChatNotificationOpen()).toBeUndefined();
  press('one', 'n-2');
  expect(opened()).toEqual(['one', 'one']);
});

test('the last tap in the background counts, and one on the start without a conversation opens the inbox', async () => {
  signIn();
  setPendingChatNotificationOpen('one');
  setPendingChatNotificationOpen('two');
  jest.mocked(notifications.getInitial).mockResolvedValueOnce({ data: {} });
  const { opened } = start();
  await Promise.resolve();
  await Promise.resolve();
  expect(opened()).toEqual(['two', 'StreamChatChannelList']);
});

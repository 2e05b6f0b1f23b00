/*
 * Runs pushes through the real receiving and formatting code and checks what reaches the platform:
 * a shown notification, a ringing call, a marketing message or a log record. Only the edges are
 * replaced, so the signed-in person is still read out of a token, which holdSession puts in place
 * of the stored one. The mocks keep their recorded calls in shared state that is cleared before
 * each test, with 'ann' signed in again as the starting point.
 */
import { Config } from '@/config/Config';
import { calls } from '@/platform/calls';
import { keyValueStore } from '@/platform/keyValueStore';
import type { LogRecord } from '@/platform/LogExport';
import { marketingMessages } from '@/platform/marketingMessages';
import { notifications } from '@/platform/notifications';
import { initOtel } from '@/services/logger/sendLog';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { setupTranslations, t } from '@/translations/i18n';
import { formatMarketerNotificationMessage } from './carried/formatMarketerNotificationMessage';
import { displayChatNotification } from './displayChatNotification';
import { receiveBackgroundPush, receiveForegroundPush } from './receivePushes';

jest.mock('@/platform/calls', () => require('@/platform/calls.web'));
jest.mock('@/platform/marketingMessages', () => ({ marketingMessages: { receivePush: jest.fn() } }));
jest.mock('@/platform/notifications', () => ({
  notifications: { createChannel: jest.fn(async ({ id }) => id), display: jest.fn() },
}));

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * the name begins with mock. The array is read when a record is emitted, by which time it has been
 * set.
 */
const mockLogs: string[] = [];
// This promise never settles, so code that waits for the end of the start stays waiting, as in a
// run without screens.
jest.mock('@/platform/startIsOver', () => ({ startIsOver: () => new Promise(() => {}) }));
jest.mock('@/platform/openTelemetry', () => ({
  createLogExport: () => ({ emit: ({ body }: LogRecord) => mockLogs.push(body), flush: async () => {} }),
}));

setupTranslations('en');
const display = jest.mocked(notifications.display);
/**
 * Only the middle of the three dot-separated parts is filled, with the Base64 of a JSON object
 * holding the id. Without an id there is no stored token, which stands for nobody being signed in.
 */
const holdSession = (id?: string) =>
  jest
    .spyOn(MobileAuthTokenStorage.getInstance(), 'readStoredToken')
    .mockResolvedValue(id ? { token: `.${btoa(JSON.stringify({ id }))}.`, refreshToken: 'b' } : undefined);

beforeEach(() => {
  // Forgets recorded calls but keeps implementations, so createChannel still answers with the id
  // it is given.
  jest.clearAllMocks();
  holdSession('ann');
});

test('a channel that could not be made is made for the next message', async () => {
  jest.mocked(notifications.createChannel).mockRejectedValueOnce(new Error('no'));
  await displayChatNotification({ channel_id: 'c', text: 'One' });
  // The failed channel must neither show the message nor reject, or the await above would end the
  // test.
  expect(display).not.toHaveBeenCalled();
  await displayChatNotification({ channel_id: 'c', text: 'Two' });
  // The payload names no receiver, so the signed-in 'ann' is filled in. A missing badge counts as
  // 0, unlike the unreadable one in the next test.
  expect(display).toHaveBeenCalledWith({
    title: 'New message',
    body: 'Two',
    data: { channelId: 'c', receiverId: 'ann' },
    channelId: 'chat-messages',
    badgeCount: 0,
  });
});

// A known custom_type outranks both the text and the sender's name; an unknown one is ignored. The
// body is used only when text is missing altogether.
test.each([
  ['a person', { user_name: 'Ann', text: 'Hi' }, 'New message from Ann', 'Hi'],
  [
    'an empty text counts, whatever the body',
    { text: '', body: 'Hi' },
    'New message',
    'You have a new message',
  ],
  ['no text', { body: 'Hi' }, 'New message', 'Hi'],
  ['a card', { custom_type: 'CallMissed', user_name: 'Ann', text: 'x' }, 'New message', 'Missed call'],
  ['a negotiation', { custom_type: 'Accepted' }, 'New message', 'New payment information'],
  ['a kind that nobody knows', { custom_type: 'Moon', text: 'Hi' }, 'New message', 'Hi'],
])('the notification of %s', async (_name, payload, title, body) => {
  await displayChatNotification({ badge: 'many', ...payload });
  // No row has a channel_id, so the data name no receiver either. The badge 'many' is no number
  // and must come out as undefined, not as 0.
  expect(display).toHaveBeenCalledWith(
    expect.objectContaining({ title, body, data: {}, badgeCount: undefined }),
  );
});

test.each([
  ['both', { senderName: 'Ann', messagePreview: 'Hi' }, 'Ann: Hi'],
  ['no name', { messagePreview: 'Hi' }, 'Breeder has a new message'],
])('a marketer reads of a message with %s', (_name, message, text) => {
  expect(formatMarketerNotificationMessage({ ...message, t })).toBe(text);
});

// Each row gives who is signed in, the receiver named in the push, and whether it gets through.
test.each([
  ['for whoever is signed in', 'ann', 'ann', true],
  ['without a receiver', 'ann', undefined, true],
  ['for somebody else', 'ann', 'ben', false],
  ['after the session', undefined, 'ann', false],
  ['without a receiver, to a phone known as somebody else’s', 'ben', undefined, false],
])('a push %s', async (_name, signedIn, receiver_id, isLetThrough) => {
  // Matters to the rows without a receiver: there the owner of the push token decides, so 'ann'
  // gets through and 'ben' does not.
  await keyValueStore.setItem('pushTokenOwner', 'ann');
  holdSession(signedIn);
  const ring = jest.spyOn(calls, 'receivePush');
  const message = { data: { sender: 'stream.chat', channel_id: 'c', text: 'Hi', receiver_id } };
  const call = { data: { sender: 'stream.video', receiver_id } };
  for (const receive of [receiveForegroundPush, receiveBackgroundPush]) {
    await receive(message);
    await receive(call);
  }
  // Open conversations hear of their messages themselves.
  expect(display).toHaveBeenCalledTimes(isLetThrough ? 1 : 0);
  // Both ways of receiving ring for a call, hence 2, while only the background one shows the chat
  // message, hence 1.
  expect(ring).toHaveBeenCalledTimes(isLetThrough ? 2 : 0);
});

test('what is neither chat nor call goes to the marketing messages', async () => {
  const offer = { data: { 'CIO-Delivery-ID': '1' } };
  await receiveBackgroundPush(offer);
  await receiveForegroundPush(offer);
  // The second argument tells whether the push came in the background.
  expect(jest.mocked(marketingMessages.receivePush).mock.calls).toEqual([
    [offer, true],
    [offer, false],
  ]);
  expect(display).not.toHaveBeenCalled();
});

test('a push that fails in a run without screens has said so by its end', async () => {
  Object.assign(Config, { OTEL_URL: 'http://logs/', OTEL_USER: 'mobile', OTEL_PASSWORD: 'local' });
  initOtel();
  jest.mocked(marketingMessages.receivePush).mockRejectedValueOnce(new Error('not set up'));
  // Empty data make this neither chat nor call, so it reaches the rejecting mock. The promise must
  // still resolve.
  await receiveBackgroundPush({ data: {} });
  // The record is there without further waiting because the logs are flushed before the receiver
  // returns.
  expect(mockLogs.at(-1)).toBe('[ChatNotificationFcmBackgroundError] not set up');
});

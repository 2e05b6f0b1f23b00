import { Config } from '@/config/Config';
import type { LogRecord } from '@/platform/LogExport';
import { extractEventName } from './extractEventName';
import { type LogAttributes, logger } from './logger';
import { initOtel } from './sendLog';

const mockSent: LogRecord[] = [];
jest.mock('@/platform/startLogExport', () => ({
  startLogExport: async () => ({ emit: (record: LogRecord) => mockSent.push(record) }),
}));

class UploadError extends Error {
  name = 'UploadError';
  status = 403;
  refreshToken = 'r-1';
  data = 'accessToken=a-1';
  bodyText = '{"token":"a-1"}';
  fields = { policy: 'signed' };
}

const lastRecord = async () => {
  await Promise.resolve();
  return mockSent[mockSent.length - 1];
};

beforeAll(() => {
  console.warn = jest.fn();
  Object.assign(Config, { OTEL_PASSWORD: '' });
  initOtel();
  logger.logInfo('Lost');
  Object.assign(Config, { OTEL_URL: 'http://logs/v1/logs', OTEL_USER: 'mobile', OTEL_PASSWORD: 'local' });
  initOtel();
});

test("without the collector's password nothing is sent, and the console says so", () => {
  expect(mockSent).toEqual([]);
  expect(jest.mocked(console.warn).mock.calls.map(([text]) => text)).toEqual([
    'Failed to initialize OTEL:',
    'OTEL not initialized, skipping log',
  ]);
});

test('a line carries who, which start and its name, over whatever the caller says', async () => {
  logger.setUser('u-1');
  logger.logError('[Chat] channel 12 lost', { userId: 'other', channel: 12, timestamp: 'then' });
  expect(await lastRecord()).toMatchObject({
    severityNumber: 17,
    severityText: 'ERROR',
    body: '[Chat] channel 12 lost',
    attributes: {
      userId: 'u-1',
      sessionId: logger.sessionId,
      eventName: 'Chat',
      errorName: 'Chat',
      channel: 12,
      timestamp: 'then',
    },
  });
});

test('the caller may replace what a recorded error says', async () => {
  logger.recordError(new Error('boom'), 'LogoutError', { userId: 'other' });
  expect(await lastRecord()).toMatchObject({
    body: '[LogoutError] boom',
    attributes: { userId: 'other', errorName: 'LogoutError', eventName: 'LogoutError' },
  });
  logger.recordError('boom');
  const record = await lastRecord();
  expect(record?.body).toBe('[UnknownError] "boom"');
  expect(record?.attributes).not.toHaveProperty('errorName');
});

const ring: Record<string, unknown> = { name: 'ring' };
ring.self = ring;

test.each<[string, unknown, LogAttributes, string, object]>([
  [
    'fields of an error that could let somebody in',
    new UploadError('refused'),
    {},
    '[E] refused',
    { name: 'UploadError', status: 403 },
  ],
  [
    'a failure that is no error',
    { code: 1, accessToken: 'a-1', headers: { Authorization: 'a-1' } },
    {},
    '[E] {"code":1}',
    { code: 1 },
  ],
  [
    'the query of an address',
    new Error("Could not open URL 'https://site/redirect/?token=a-1'"),
    { url: 'https://site/redirect/?token=a-1' },
    "[E] Could not open URL 'https://site/redirect/'",
    { url: 'https://site/redirect/' },
  ],
  [
    "secrets among the caller's attributes, at any depth",
    new Error('no'),
    { form: { email: 'a@b', password: 'p' }, cookies: 'c', list: [{ clientSecret: 's' }] },
    '[E] no',
    { form: { email: 'a@b' }, list: [{}] },
  ],
  ['a value that holds itself', ring, {}, '[E] {"name":"ring","self":"[circular]"}', { name: 'ring' }],
  ['no value at all', undefined, {}, '[E] undefined', {}],
])('a record leaves out or survives %s', async (_name, error, extra, body, attributes) => {
  logger.recordError(error, 'E', extra);
  const record = await lastRecord();
  const { timestamp, userId, sessionId, errorName, eventName, ...others } = record?.attributes ?? {};
  expect([record?.body, others]).toEqual([body, attributes]);
});

test.each([
  ['StreamChatLogoutCleanupStart', 'StreamChatLogoutCleanupStart'],
  ['[Root] App Started', 'Root'],
  ['Upload: 12 of 13', 'Upload'],
  ['', ''],
])('the event name of "%s" is "%s"', (message, name) => {
  expect(extractEventName(message)).toBe(name);
});

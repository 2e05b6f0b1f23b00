import type { CrashReporterOptions } from '@/platform/CrashReporter';
import { beforeSendSentryEvent } from './beforeSendSentryEvent';
import { initCrashLogging, toggleCrashLogging } from './crashLogging';

let mockOptions: CrashReporterOptions | undefined;
const mockCalls: string[] = [];
jest.mock('@/platform/crashReports', () => ({
  crashReports: {
    init: (options: CrashReporterOptions) => {
      mockCalls.push('init');
      mockOptions = options;
    },
    getOptions: () => mockOptions,
    close: () => mockCalls.push('close'),
  },
}));

test('a flag ends crash reporting and brings back a fresh client with its tags', () => {
  toggleCrashLogging(true);
  expect(mockCalls).toEqual([]);
  initCrashLogging();
  toggleCrashLogging(false);
  toggleCrashLogging(true);
  expect(mockOptions).toMatchObject({ enabled: false, dsn: '' });
  toggleCrashLogging(false);
  expect(mockCalls).toEqual(['init', 'close', 'init']);
  expect(mockOptions?.enabled).toBeUndefined();
  expect(Object.keys(mockOptions?.tags ?? {})).toEqual(['buildTime', 'sessionId']);
});

test('native code gets notes without what was asked for', () => {
  initCrashLogging();
  const url = 'https://maps/find';
  const note = { category: 'xhr', data: { url: `${url}?q=ann@a.com&at=51.2,-2.3` } };
  expect(mockOptions?.beforeBreadcrumb(note)).toEqual({ category: 'xhr', data: { url } });
});

test('a crash event leaves without secrets, route parameters and queries', () => {
  const notes = { scope: new Map() };
  expect(
    beforeSendSentryEvent({
      level: 'error',
      contexts: { route: { name: 'Otp', params: { pin: '1234' } }, trace: { 'route.params': { id: 1 } } },
      breadcrumbs: [
        { data: { url: 'https://maps/search?key=k', status: 200 } },
        { data: { Authorization: 'a-1', refreshToken: 'r-1' } },
        { message: 'Saved', data: { logger: 'console', arguments: [{ email: 'ann@a.com' }] } },
      ],
      sdkProcessingMetadata: notes,
    }),
  ).toEqual({
    level: 'error',
    contexts: { route: { name: 'Otp' }, trace: {} },
    breadcrumbs: [
      { data: { url: 'https://maps/search', status: 200 } },
      { data: {} },
      { message: 'Saved', data: { logger: 'console' } },
    ],
    sdkProcessingMetadata: notes,
  });
});

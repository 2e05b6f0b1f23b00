import type { GestureResponderEvent } from 'react-native';
import { crashReports } from './crashReports';

jest.mock('./startIsOver', () => ({ startIsOver: async () => {} }));

// Only as much of an event as the kit looks at.
const touchOn = (displayName: string) =>
  ({ _targetInst: { elementType: { displayName }, memoizedProps: {} } }) as unknown as GestureResponderEvent;

test('a report tells what was touched before, as soon as the kit is there', async () => {
  jest.useFakeTimers();
  crashReports.noteTouch(touchOn('Too early'));
  crashReports.init({
    dsn: 'https://key@crashes.example/1',
    environment: 'test',
    release: '1',
    dist: '1',
    beforeSend: (event) => event,
    beforeBreadcrumb: (note) => note,
    appHangTimeoutInterval: 4000,
    sampleRate: 1,
    tags: {},
  });
  await jest.advanceTimersByTimeAsync(1);
  crashReports.noteTouch(touchOn('Heart'));
  const { getIsolationScope } = require('@sentry/react-native') as typeof import('@sentry/react-native');
  const { breadcrumbs } = getIsolationScope().getScopeData();
  expect(breadcrumbs.map(({ message }) => message)).toEqual(['Touch event within element: Heart']);
});

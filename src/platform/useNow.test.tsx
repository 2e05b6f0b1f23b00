import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { inTimeZone } from '../../scripts/tests/inTimeZone';
import { useNow, useToday } from './useNow';

test('moves on with the minutes and when the app comes back, and redraws for another value alone', () => {
  jest.useFakeTimers({ now: new Date('2026-12-24T23:58:30Z') });
  let comeBack = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    comeBack = listener;
    return { remove: () => {} };
  });
  let draws = 0;
  const { result, unmount } = renderHook(() => {
    draws += 1;
    return useNow((now) => new Date(now).getUTCDate());
  });
  expect(result.current).toBe(24);
  act(() => jest.advanceTimersByTime(60_000));
  expect([result.current, draws]).toEqual([24, 1]);
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(25);

  jest.setSystemTime(new Date('2026-12-27T08:00:00Z'));
  act(() => comeBack('active'));
  expect(result.current).toBe(27);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test('a moment ago is a moment ago, whatever the second', () => {
  jest.useFakeTimers({ now: new Date('2026-12-24T23:58:52Z') });
  const before = Date.now() - 2000;
  const { result, unmount } = renderHook(() => useNow((now) => (now - before) / 1000));
  expect(result.current).toBe(2);
  unmount();
  jest.useRealTimers();
});

test.each(['America/Los_Angeles', 'Europe/London', 'Asia/Tokyo'])(
  'today lasts from morning to night in %s',
  (zone) =>
    inTimeZone(zone, () => {
      for (const hour of [0, 23]) {
        jest.useFakeTimers({ now: new Date(2026, 2, 4, hour) });
        const { result, unmount } = renderHook(() => useToday());
        expect(new Date(result.current).toISOString()).toMatch(/^2026-03-04/);
        unmount();
        jest.useRealTimers();
      }
    }),
);

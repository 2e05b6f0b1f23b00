/*
 * Checks when a restart for an update has to wait. One test runs the background hook against a
 * `sync` that restarts as soon as its callback settles; the other sends the app away and back, and
 * asks `isRestartHeld` at each point. Fake timers drive both the polling and the clock.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { appPackageManifest } from '@/config/appPackageManifest';
import { appState } from '@/platform/appState';
import { updates } from '@/platform/updates';
import { setCodePushUpdateData } from './codePushUpdateData';
import { holdRestart, isRestartHeld, LONG_ABSENCE } from './holdRestart';
import { useBackgroundUpdate } from './useBackgroundUpdate';

const restart = jest.fn();
jest.mock('@/platform/updates', () => ({ updates: { sync: jest.fn() } }));

/** To all who listen since this file was loaded. */
const tell = (state: AppStateStatus) => {
  // The listeners come from the recorded calls of the mocked `addEventListener`, so clearing that
  // mock would leave nobody to tell.
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an update that must be taken at once restarts nobody in the middle of a payment', async () => {
  // With the current version stored no foreground update is needed; otherwise the hook would
  // return before it syncs.
  await setCodePushUpdateData({ lastMarketingAppVersion: appPackageManifest.version });
  jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.mocked(updates.sync).mockImplementation(async (_settings, beforeRestart) => {
    await beforeRestart?.();
    restart();
    return 'updateInstalled';
  });
  let isPaying = true;
  const end = holdRestart(() => isPaying);
  const { unmount } = renderHook(useBackgroundUpdate);
  // `prepareRestart` asks every 5 seconds, so it finds the payment still running each time during
  // this minute.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(updates.sync).toHaveBeenCalledTimes(1);
  expect(restart).not.toHaveBeenCalled();
  isPaying = false;
  // Leaves time for the next poll, at most 5 seconds away, to see that the payment is over.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(restart).toHaveBeenCalledTimes(1);
  unmount();
  end();
});

// The limit itself counts as long: the code asks for less than 14,400 seconds, so exactly that
// many give no time for a handover, while 60 do.
test.each([
  ['the gallery, whose photo is on its way to its form', 60, true],
  ['the night', LONG_ABSENCE, false],
])('back from %s', (_name, seconds, isHeld) => {
  tell('background');
  expect(isRestartHeld()).toBe(true);
  jest.advanceTimersByTime(seconds * 1000);
  tell('active');
  expect(isRestartHeld()).toBe(isHeld);
  // The handover ends 10,000 ms after the return, and at exactly that moment the hold is already
  // gone.
  jest.advanceTimersByTime(10_000);
  expect(isRestartHeld()).toBe(false);
});

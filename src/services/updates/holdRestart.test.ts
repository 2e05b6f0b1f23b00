import { renderHook } from '@testing-library/react-native';
import { appPackageManifest } from '@/config/appPackageManifest';
import { appState } from '@/platform/appState';
import { updates } from '@/platform/updates';
import { holdRestart } from './holdRestart';
import { setCodePushUpdateData } from './updateData';
import { useBackgroundUpdate } from './useBackgroundUpdate';

const restart = jest.fn();
jest.mock('@/platform/updates', () => ({ updates: { sync: jest.fn() } }));

test('an update that must be taken at once restarts nobody in the middle of a payment', async () => {
  await setCodePushUpdateData({ lastMarketingAppVersion: appPackageManifest.version });
  jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.useFakeTimers();
  jest.mocked(updates.sync).mockImplementation(async (_settings, beforeRestart) => {
    await beforeRestart?.();
    restart();
    return 'updateInstalled';
  });
  let isPaying = true;
  const end = holdRestart(() => isPaying);
  const { unmount } = renderHook(useBackgroundUpdate);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(updates.sync).toHaveBeenCalledTimes(1);
  expect(restart).not.toHaveBeenCalled();
  isPaying = false;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(restart).toHaveBeenCalledTimes(1);
  unmount();
  end();
  jest.useRealTimers();
});

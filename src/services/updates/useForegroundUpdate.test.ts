/*
 * Drives the foreground update through success, refusal and lack of a network. The mocks keep the
 * buttons of the last alert and report a connection that each test can choose, while the version
 * record goes through the key-value store. Whether a start waits thus depends on what the previous
 * one stored.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AlertButton } from '@/platform/showAlert';
import { updates } from '@/platform/updates';
import { logger } from '@/services/logger/logger';
import { getCodePushUpdateData } from './codePushUpdateData';
import { useForegroundUpdate } from './useForegroundUpdate';

/**
 * The prefix `mock` matters: Jest moves `jest.mock` above the imports and lets its factories use
 * outer variables only with such names.
 */
let mockButtons: AlertButton[] | undefined;
jest.mock('@/platform/showAlert', () => ({
  showAlert: (_title: string, _message: string, buttons: AlertButton[]) => {
    mockButtons = buttons;
  },
}));
jest.mock('@/platform/updates', () => ({ updates: { sync: jest.fn() } }));
let mockIsConnected = true;
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: (state: { isConnected: boolean }) => void) => {
    // Reports at once, before the caller has got its unsubscribe function, and reads the variable
    // anew for each subscriber.
    listener({ isConnected: mockIsConnected });
    return () => {};
  },
}));
const sync = jest.mocked(updates.sync);
const recordError = jest.spyOn(logger, 'recordError').mockImplementation();
const key = 'code-push-update-data-v2';

const press = async (index: number) => {
  const button = mockButtons?.[index];
  // Forgotten before the press, so that a later wait can be met only by the buttons of a new
  // alert.
  mockButtons = undefined;
  await act(async () => button?.onPress?.());
};

// Without a stored version each test begins as the first start of a version.
beforeEach(() => {
  recordError.mockClear();
  return keyValueStore.removeItem(key);
});

test('the first start of a version waits for one sync, the next start for none', async () => {
  sync.mockResolvedValue('upToDate');
  const first = renderHook(useForegroundUpdate);
  await waitFor(() => expect(first.result.current.isFinished).toBe(true));
  const second = renderHook(useForegroundUpdate);
  await waitFor(() => expect(second.result.current.isFinished).toBe(true));
  // This `sync` never calls its callback, so it is the write after a successful sync that spares
  // the second start.
  expect(sync).toHaveBeenCalledTimes(1);
});

test('a service that refuses keeps nobody out, and the next start asks it again', async () => {
  sync.mockRejectedValue(new Error('Failed to check for update'));
  const { result } = renderHook(useForegroundUpdate);
  await waitFor(() => expect(result.current.isFinished).toBe(true));
  expect(mockButtons).toBeUndefined();
  expect(recordError).toHaveBeenCalledTimes(1);
  // The default shows that the failed sync stored no version, which is why the next start asks
  // again.
  expect(await getCodePushUpdateData()).toEqual({ lastMarketingAppVersion: '0.0.0' });
});

test('offline, a person can go on without the update from the third failure on', async () => {
  mockIsConnected = false;
  sync.mockRejectedValue(new Error('Failed to check for update'));
  const { result } = renderHook(useForegroundUpdate);
  // The hook begins with 2 retries. The alerts with 2 and 1 left offer only to retry; the one with
  // 0 left also offers to go on. The loop presses retry on the first two and leaves the third
  // open.
  for (const offered of [1, 1, 2]) {
    await waitFor(() => expect(mockButtons).toHaveLength(offered));
    if (offered === 1) await press(0);
  }
  // Three syncs failed, but offline only the failure with no retries left is recorded.
  expect(recordError.mock.calls.map(([, name]) => name)).toEqual(['Foreground CodePush sync error']);
  expect(result.current).toEqual({ isFinished: false, isUpdating: true });
  await press(1);
  expect(result.current.isFinished).toBe(true);
});

test('what the device kept badly counts as nothing', async () => {
  // A lone brace makes `JSON.parse` throw, and the reader answers that with the default.
  await keyValueStore.setItem(key, '{');
  expect(await getCodePushUpdateData()).toEqual({ lastMarketingAppVersion: '0.0.0' });
});

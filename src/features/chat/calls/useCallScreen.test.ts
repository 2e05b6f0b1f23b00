import { renderHook } from '@testing-library/react-native';
import { askForCallPermissions } from '@/platform/callPermissions';
import { callScreen } from '@/platform/callScreen';
import { isRestartHeld } from '@/services/updates/holdRestart';
import { useCallScreen } from './useCallScreen';

let mockFacts = { state: '', isCaller: false };
jest.mock('./useCallFacts', () => ({ useCallFacts: () => ({ ...mockFacts, call: { type: 'default' } }) }));
jest.mock('@/platform/callPermissions', () => ({ askForCallPermissions: jest.fn() }));
jest.mock('@/platform/callScreen', () => ({ callScreen: { showOverLock: jest.fn() } }));

test.each([
  ['whoever is called is asked while it rings', { state: 'ringing', isCaller: false }, [['default']]],
  ['whoever calls was asked before', { state: 'ringing', isCaller: true }, []],
  ['nobody is asked in the middle of it', { state: 'joined', isCaller: false }, []],
])('a call shows over the lock, no update ends it, and %s', (_name, facts, asked) => {
  jest.clearAllMocks();
  mockFacts = facts;
  const { unmount } = renderHook(useCallScreen);
  expect(callScreen.showOverLock).toHaveBeenLastCalledWith(true);
  expect(isRestartHeld()).toBe(true);
  expect(jest.mocked(askForCallPermissions).mock.calls).toEqual(asked);
  unmount();
  expect(callScreen.showOverLock).toHaveBeenLastCalledWith(false);
  expect(isRestartHeld()).toBe(false);
});

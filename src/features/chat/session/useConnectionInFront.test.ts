import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { appState } from '@/platform/appState';
import type { ChatClient } from '@/platform/chatClient';
import { useConnectionInFront } from './useConnectionInFront';

jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => {} }));

test.each([
  ['it closes when the app is left', ['active', 'background'], true, ['close']],
  ['it opens again on the return', ['active', 'background', 'active'], true, ['close', 'open']],
  ['one that is being made stays', ['active', 'background'], false, []],
  ['one that stands only after the app was left closes', ['background'], true, ['close']],
  [
    'so does one that was opened again for a moment',
    ['active', 'background', 'active', 'background'],
    true,
    ['close', 'open', 'close'],
  ],
] as const)('the chat’s connection: %s', async (_name, [first, ...states], isMade, expected) => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    listeners.push(listener);
    return () => {};
  });
  const current = jest.spyOn(appState, 'current').mockReturnValue(first);
  const done: string[] = [];
  const wsConnection = { isHealthy: isMade, consecutiveFailures: 9 };
  const client = {
    userID: 'ann',
    wsConnection,
    closeConnection: () => {
      wsConnection.isHealthy = false;
      done.push('close');
    },
    openConnection: async () => {
      done.push('open');
      await Promise.resolve();
      wsConnection.isHealthy = true;
    },
  };
  // What is asked of a client here.
  renderHook(() => useConnectionInFront(client as unknown as ChatClient));
  for (const state of states) {
    current.mockReturnValue(state);
    for (const tell of listeners) tell(state);
  }
  await new Promise(process.nextTick);
  expect(done).toEqual(expected);
  // The next tries aren't put off for the earlier ones.
  expect(wsConnection.consecutiveFailures).toBe(done.includes('open') ? 0 : 9);
});

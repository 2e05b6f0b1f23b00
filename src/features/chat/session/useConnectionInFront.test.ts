import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { appState } from '@/platform/appState';
import type { ChatClient } from '@/platform/chatClient';
import { useConnectionInFront } from './useConnectionInFront';

test.each([
  ['it closes when the app is left', ['background'], true, ['close']],
  ['it opens again on the return', ['background', 'active'], true, ['close', 'open']],
  ['one that is being made stays', ['background'], false, []],
] as const)('the chat’s connection: %s', (_name, states, isHealthy, expected) => {
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    change = listener;
    return () => {};
  });
  const done: string[] = [];
  const client = {
    userID: 'ann',
    wsConnection: { isHealthy },
    closeConnection: () => done.push('close'),
    openConnection: () => done.push('open') && undefined,
  };
  // What is asked of a client here.
  renderHook(() => useConnectionInFront(client as unknown as ChatClient));
  for (const state of states) change(state);
  expect(done).toEqual(expected);
});

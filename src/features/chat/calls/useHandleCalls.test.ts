import { renderHook } from '@testing-library/react-native';
import type { Call } from '@/platform/Call';
import { showAlert } from '@/platform/showAlert';
import { useHandleCalls } from './useHandleCalls';

let mockCalls: Call[] = [];
jest.mock('@/platform/callViews', () => ({ useRingingCalls: () => mockCalls }));
jest.mock('@/platform/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('./useStreamVideoContext', () => ({
  useStreamVideoContext: () => ({ videoClient: { userId: 'me' } }),
}));

const makeCall = (creator: string, second: number): Call => ({
  id: creator,
  type: 'default',
  createdAt: new Date(2026, 0, 1, 0, 0, second),
  creator: { id: creator },
  leave: jest.fn(async () => {}),
  onRejected: () => () => {},
});

test.each([
  ['somebody who calls meanwhile is named', ['ann', 'ben'], { alerts: 1, leaves: 0 }],
  ['of two who call each other, the later takes the call back', ['ann', 'me'], { alerts: 0, leaves: 1 }],
])('%s', (_name, [first = '', second = ''], { alerts, leaves }) => {
  jest.mocked(showAlert).mockClear();
  const calls = [makeCall(second, 2), makeCall(first, 1)];
  mockCalls = calls;
  const { result } = renderHook(useHandleCalls);
  expect(result.current.call?.id).toBe(first);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  expect(calls[0]?.leave).toHaveBeenCalledTimes(leaves);
});

import type { NetworkState } from '@/platform/network';
import { canStreamFreely } from './useVideoAutoplaySettings';

jest.mock('@/platform/network', () => ({}));

const cellular = (cellularGeneration: string, isConnectionExpensive = false): NetworkState => ({
  type: 'cellular',
  isConnected: true,
  details: { isConnectionExpensive, cellularGeneration },
});

test.each<[string, NetworkState, boolean]>([
  ['not known yet', { type: 'unknown', isConnected: null }, false],
  ['no connection', { type: 'none', isConnected: false }, false],
  ['Wi-Fi', { type: 'wifi', isConnected: true }, true],
  ['4G', cellular('4g'), true],
  ['4G that costs', cellular('4g', true), false],
  ['3G', cellular('3g'), false],
])('%s', (_case, state, expected) => {
  expect(canStreamFreely(state)).toBe(expected);
});

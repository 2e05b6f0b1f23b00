import { makeDevice, settle, startApp } from '@/services/session/testing/startApp';

let mockToFront = () => {};
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    currentState: 'background',
    addEventListener: (_event: string, listener: (state: string) => void) => {
      const others = mockToFront;
      mockToFront = () => {
        others();
        listener('active');
      };
      return { remove: () => {} };
    },
  },
}));
jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => {} }));
jest.mock('@/platform/notifications', () => ({
  notifications: { onBackgroundEvent: () => {}, onForegroundEvent: () => {} },
}));
jest.mock('@/platform/push', () => ({ push: { setBackgroundHandler: () => {}, onMessage: () => {} } }));
jest.mock('@/platform/splashScreen', () => ({ splashScreen: { keep: () => {} } }));
jest.mock('@/platform/startIsOver', () => ({ startIsOver: () => new Promise(() => {}) }));
jest.mock('@/features/listings/prefetchListings', () => ({ prefetchListings: () => {} }));

test.each([
  ['a call rings', () => require('@/features/chat/notifications/fetchStreamToken').fetchStreamToken()],
  ['a person opens the app', async () => mockToFront()],
])('a run that a push has started spends no refresh token until %s', async (_name, need) => {
  const device = makeDevice();
  await startApp(device).startSession(device.api.issue('ann'));
  const { storage } = startApp(device);
  require('./prepareStart').prepareStart();
  await settle();
  expect(device.api.requests).toEqual([]);
  await need();
  await settle();
  expect(device.api.count('RegenerateToken')).toBe(1);
  expect(Object.fromEntries(device.credentials.entries)).toEqual(storage.getAuthToken());
});

import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { marketingMessages } from '@/platform/marketingMessages';
import { toPermissionStatus } from '@/platform/permissionStatus';
import { permissions } from '@/platform/permissions';
import { amplitude } from '@/services/analytics/amplitude';
import { PermissionsContext } from './PermissionsContext';
import { PermissionsContextController } from './PermissionsContextController';
import { useRequestPushNotifications } from './useRequestPushNotifications';

let mockReturnToApp = () => {};
jest.mock('@/platform/appState', () => ({
  appState: {
    onChange: (listener: (state: string) => void) => {
      mockReturnToApp = () => listener('active');
      return () => {};
    },
  },
}));
jest.mock('@/platform/marketingMessages', () => ({
  marketingMessages: {
    getPushPermissionStatus: jest.fn(async () => 'notDetermined'),
    showPromptForPushNotifications: jest.fn(),
  },
}));
jest.mock('@/platform/permissions', () => ({
  permissions: { checkLocation: jest.fn(async () => 'denied'), checkPhotoLibrary: async () => 'granted' },
}));
jest.mock('@/platform/startIsOver', () => ({ firstScreenIsShown: async () => {} }));
const track = {
  granted: jest.spyOn(amplitude, 'notificationPermissionGranted').mockImplementation(),
  denied: jest.spyOn(amplitude, 'notificationPermissionDenied').mockImplementation(),
};

const renderApp = () =>
  renderHook(() => ({ known: useContext(PermissionsContext), request: useRequestPushNotifications() }), {
    wrapper: PermissionsContextController,
  }).result;

const openApp = async () => {
  const result = renderApp();
  await waitFor(() => expect(result.current.known.isLoading).toBe(false));
  return result;
};

beforeEach(() => jest.clearAllMocks());

test("what was allowed in the system's settings is seen on return", async () => {
  const result = await openApp();
  expect(result.current.known.locationPermission).toBe('denied');
  jest.mocked(permissions.checkLocation).mockResolvedValueOnce('granted');
  await act(async () => mockReturnToApp());
  expect(result.current.known.locationPermission).toBe('granted');
});

test.each([
  ['granted', [1, 0]],
  ['denied', [0, 1]],
  ['notDetermined', [0, 0]],
] as const)('the answer "%s" to the push prompt', async (answer, events) => {
  jest.mocked(marketingMessages.showPromptForPushNotifications).mockResolvedValueOnce(answer);
  const result = await openApp();
  expect(await act(() => result.current.request())).toBe(answer);
  expect(result.current.known.notificationsPermission).toBe(answer);
  expect([track.granted.mock.calls.length, track.denied.mock.calls.length]).toEqual(events);
});

test('nobody is asked for what they have allowed already, also before that has been read', async () => {
  jest.mocked(marketingMessages.getPushPermissionStatus).mockResolvedValue('granted');
  const result = renderApp();
  expect(await result.current.request()).toBe('granted');
  await waitFor(() => expect(result.current.known.isLoading).toBe(false));
  expect(await result.current.request()).toBe('granted');
  expect(marketingMessages.showPromptForPushNotifications).not.toHaveBeenCalled();
  expect(track.granted).not.toHaveBeenCalled();
});

test('photos and location are known though the push status is still awaited', async () => {
  jest.mocked(marketingMessages.getPushPermissionStatus).mockReturnValueOnce(new Promise(() => {}));
  const result = renderApp();
  await waitFor(() => expect(result.current.known.photoLibraryPermission).toBe('granted'));
  expect(result.current.known.locationPermission).toBe('denied');
});

test.each([
  [{ granted: true, canAskAgain: true }, 'granted'],
  [{ granted: true, canAskAgain: true, accessPrivileges: 'limited' as const }, 'limited'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])("the system's answer %j means %s", (answer, status) => {
  expect(toPermissionStatus(answer)).toBe(status);
});

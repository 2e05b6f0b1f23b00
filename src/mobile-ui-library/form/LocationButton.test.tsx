import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { logger } from '@/services/logger/logger';
import { PermissionsContext, unknownPermissions } from '@/services/permissions/PermissionsContext';
import { setupTranslations } from '@/translations/i18n';
import { ToastContext } from '../toast/ToastContext';
import { LocationButton } from './LocationButton';

setupTranslations('en');
jest.spyOn(logger, 'recordError').mockImplementation();

type Position = { latitude: number; longitude: number };
let mockPosition: { found: (position: Position) => void; failed: (error: Error) => void };
jest.mock('@/platform/devicePosition', () => ({
  getDevicePosition: () =>
    new Promise((found, failed) => {
      mockPosition = { found, failed };
    }),
}));

const told = jest.fn();
const toasts = {
  addToast: ({ content }: { content: unknown }) => told(content),
  removeToast: () => {},
  removeErrors: () => {},
};
const onPress = jest.fn();
const open = (permission: 'granted' | 'denied', { hasLeft = false, value = '' } = {}) => {
  const ask = async () => permission;
  const permissions = {
    ...unknownPermissions,
    isLoading: false,
    requestLocationPermission: ask,
    requestNotificationsPermission: async () => undefined,
    requestPhotoLibraryPermission: ask,
  };
  return (
    <ToastContext value={toasts}>
      <PermissionsContext value={permissions}>
        {!hasLeft && <LocationButton value={value} onPress={onPress} />}
      </PermissionsContext>
    </ToastContext>
  );
};
const waitForAnswers = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
const found = () => mockPosition.found({ latitude: 51, longitude: 1 });

beforeEach(() => {
  onPress.mockClear();
  told.mockClear();
});

test.each<[string, 'granted' | 'denied', object[], (() => void) | undefined, string | undefined]>([
  ['gives the place', 'granted', [{}], found, undefined],
  ['says that nobody allows it', 'denied', [], undefined, 'User denied the request for Geolocation.'],
  ['says that there is no such place', 'granted', [], found, 'Location information is unavailable.'],
  [
    'says that the phone is lost',
    'granted',
    [],
    () => mockPosition.failed(new Error('Timeout')),
    'Sorry, there was an unexpected error.',
  ],
])('a search for oneself %s', async (_name, permission, results, end, message) => {
  globalThis.fetch = async () => Response.json({ status: 'OK', results });
  render(open(permission));
  await act(async () => {
    fireEvent.press(screen.getByRole('button'));
  });
  if (end) expect(screen.getByRole('button')).toBeBusy();
  await act(async () => end?.());
  await waitForAnswers();
  expect(told.mock.calls).toEqual(message ? [[message]] : []);
  if (!message) expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ raw: '{}' }));
  expect(screen.getByRole('button')).not.toBeBusy();
});

test.each([
  ['a place that comes after one has left', found, { hasLeft: true }],
  ['a failure after that', () => mockPosition.failed(new Error('Timeout')), { hasLeft: true }],
  ['a place that comes after another was chosen', found, { value: 'Frome' }],
])('%s is kept quiet', async (_name, end, later) => {
  globalThis.fetch = async () => Response.json({ status: 'OK', results: [{}] });
  render(open('granted'));
  await act(async () => {
    fireEvent.press(screen.getByRole('button'));
  });
  screen.rerender(open('granted', later));
  await act(async () => end());
  await waitForAnswers();
  expect(onPress).not.toHaveBeenCalled();
  expect(told).not.toHaveBeenCalled();
});

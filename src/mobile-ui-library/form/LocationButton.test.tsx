import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PermissionsContext, unknownPermissions } from '@/services/permissions/PermissionsContext';
import { LocationButton } from './LocationButton';

let mockFind = () => {};
jest.mock('@/platform/devicePosition', () => ({
  getDevicePosition: () =>
    new Promise((resolve) => {
      mockFind = () => resolve({ latitude: 51, longitude: 1 });
    }),
}));

const grant = async () => 'granted' as const;
const permissions = {
  ...unknownPermissions,
  isLoading: false,
  requestLocationPermission: grant,
  requestNotificationsPermission: grant,
  requestPhotoLibraryPermission: grant,
};

test.each([
  ['who waits gets the place', false, 1],
  ['who has left meanwhile keeps what they chose', true, 0],
])('a phone that needs long to know where it is: %s', async (_name, hasLeft, times) => {
  globalThis.fetch = async () => Response.json({ status: 'OK', results: [{}] });
  const onPress = jest.fn();
  render(
    <PermissionsContext value={permissions}>
      <LocationButton onPress={onPress} />
    </PermissionsContext>,
  );
  await act(async () => {
    fireEvent.press(screen.getByRole('button'));
  });
  if (hasLeft) screen.unmount();
  await act(async () => mockFind());
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(onPress).toHaveBeenCalledTimes(times);
});

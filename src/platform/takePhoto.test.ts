import * as camera from 'expo-image-picker';
import { takePhoto } from './takePhoto';

jest.mock('expo-image-picker');
const kit = jest.mocked(camera);
const answer = (granted: boolean, canAskAgain: boolean, status = 'denied') =>
  ({ granted, canAskAgain, status }) as camera.CameraPermissionResponse;

const photo = { uri: 'file:///1.jpeg', width: 3, height: 4, mimeType: 'image/jpeg', fileSize: 9 };
const taken = { cancelled: false, uri: photo.uri, size: 9, type: 'image/jpeg' };

test.each([
  ['is taken at once by whoever may', answer(true, true), answer(false, false), taken],
  ['is taken after a question that the notes call useless', answer(false, false), answer(true, true), taken],
  ['leads to the settings when Android no longer asks', answer(false, false), answer(false, false), true],
  [
    'leads to the settings after refusals in calls',
    answer(false, true, 'undetermined'),
    answer(false, false),
    true,
  ],
  ['is left alone after a first no', answer(false, true, 'undetermined'), answer(false, true), false],
  ['is left alone after a second no', answer(false, true), answer(false, false), false],
])('a photo %s', async (_name, known, answered, expected) => {
  kit.getCameraPermissionsAsync.mockResolvedValue(known);
  kit.requestCameraPermissionsAsync.mockResolvedValue(answered);
  kit.launchCameraAsync.mockResolvedValue({ canceled: false, assets: [photo] });
  expect(await takePhoto({})).toMatchObject(
    typeof expected === 'boolean' ? { cancelled: true, askToOpenSettings: expected } : expected,
  );
});

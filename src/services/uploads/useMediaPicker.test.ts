import { act, renderHook } from '@testing-library/react-native';
import { pickMedia } from '@/platform/mediaPicker';
import { logger } from '../logger/logger';
import { useMediaPicker } from './useMediaPicker';

jest.mock('@/platform/mediaPicker', () => ({ pickMedia: jest.fn() }));

const photo = { path: 'file:///DCIM/IMG_1.jpg', mime: 'image/jpeg', isReadable: true };
jest.spyOn(logger, 'recordError').mockReturnValue(undefined);
const unsupported = 'mediaUpload:error.imageTypeNotSupported';

test.each([
  ['a photo without a name has that of its path', [photo], ['IMG_1.jpg'], []],
  ['one whose path ends in nothing', [{ ...photo, path: 'file:///DCIM/' }], ['file'], []],
  [
    'what is no picture is refused, and the next one taken',
    [{ ...photo, filename: 'letter.jpg', isReadable: false }, photo],
    ['IMG_1.jpg'],
    [[unsupported, { i18nVariables: { fileName: 'letter.jpg' } }]],
  ],
  ['leaving without a choice says nothing', [], [], []],
  ['a picker that fails says so', undefined, [], [['common:unknownErrorMobile']]],
])('%s', async (_name, picked, taken, told) => {
  jest.mocked(pickMedia).mockImplementation(async () => {
    if (!picked) throw new Error('The photos are locked');
    return picked;
  });
  const onFile = jest.fn();
  const errorNotification = jest.fn();
  const { result } = renderHook(() => useMediaPicker({ notification: { errorNotification }, onFile }));
  await act(() => result.current.openMediaPicker());
  expect(onFile.mock.calls.map(([{ filename }]) => filename)).toEqual(taken);
  expect(errorNotification.mock.calls).toEqual(told);
  expect(result.current.isLoading).toBe(false);
});

import { renderHook } from '@testing-library/react-native';
import { compressImage } from '@/platform/compressImage';
import { MAX_IMAGE_SIZE, MAX_VIDEO_SIZE } from '@/shared-common/uploadLimits';
import { onFileUpdate } from '../carried/mediaOperations';
import { FileSource, type MediaItem, type MediaValue, noMedia, type PickedMedia } from '../MediaItem';
import { addFile } from '../mediaOperations';
import { useHandleFileLoad } from './useHandleFileLoad';

jest.mock('@/platform/compressImage', () => ({ compressImage: jest.fn() }));

type Options = Partial<Parameters<typeof useHandleFileLoad>[0]>;

/** What one batch makes of the media, and what is told. */
const load = async (files: PickedMedia[], before: MediaValue, options: Options = {}) => {
  let media = before;
  const errorNotification = jest.fn();
  const { result } = renderHook(() =>
    useHandleFileLoad({
      getMedia: () => media,
      fileSource: FileSource.Media,
      generateInternalId: () => String(Math.random()),
      makeResult: ({ uri }) => uri,
      onFileUpload: (items: MediaItem[]) => {
        media = addFile(media, items);
      },
      errorNotification,
      ...options,
    }),
  );
  await result.current.handleFileLoad(files);
  const added = [...media.images, ...media.videos].slice(before.images.length + before.videos.length);
  const told = () => errorNotification.mock.calls.map(([key]) => key.split('.').at(-1));
  return { media, added, told };
};

const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', size: 1, lastModified: '2024' };
const film = { ...photo, name: 'b', type: 'video/mp4', size: MAX_VIDEO_SIZE };

test.each<[string, PickedMedia[], number, string[]]>([
  ['the same photo again', [photo], 0, ['mediaAlreadyAdded']],
  ['another photo of that name', [{ ...photo, lastModified: '2025' }], 1, []],
  ['a photo of exactly 20 MiB', [{ ...photo, name: 'b', size: MAX_IMAGE_SIZE }], 1, []],
  ['one byte more', [{ ...photo, name: 'b', size: MAX_IMAGE_SIZE + 1 }], 0, ['tooBig']],
  ['a film of 100 MiB', [film], 1, []],
  ['neither photo nor film', [{ ...photo, name: 'b', type: 'application/pdf' }], 0, []],
  ['one of two', [photo, film], 1, ['mediaAlreadyAdded']],
])('%s', async (_name, files, count, expected) => {
  const { media } = await load([photo], noMedia);
  const { added, told } = await load(files, media);
  expect([added.length, told()]).toEqual([count, expected]);
});

test('compression runs one by one after the batch, within its bounds, and says what it could not do', async () => {
  const steps: unknown[] = [];
  jest.mocked(compressImage).mockImplementation(async (file, bounds) => {
    steps.push([file.name, bounds]);
    if (file.name === 'broken') throw new Error('No picture');
    return { ...file, uri: `small ${bounds?.maxWidth}`, type: 'image/jpeg' };
  });
  const captureException = jest.fn();
  const updates: Parameters<typeof onFileUpdate>[1][] = [];
  const heic = { ...photo, name: 'a', type: 'image/heic' };
  const { media, told } = await load([heic, { ...photo, name: 'broken' }], noMedia, {
    captureException,
    convertHEICImageFactory: async () => async (image) => ({ ...image, type: 'image/png' }),
    onFileUpdate: (file, result) => updates.push({ file, result }),
    onFileLoadStart: () => steps.push('start'),
    onFileLoadEnd: () => steps.push('end'),
  });
  await new Promise(setImmediate);

  const whole = { maxWidth: 2048, maxHeight: 2048, quality: 1 };
  const preview = { maxWidth: 300, maxHeight: 300 };
  expect(steps).toEqual(['start', ['a', whole], 'end', ['a', preview], ['broken', whole]]);
  expect(media.images.map(({ file, compressingMedia }) => [file?.type, compressingMedia])).toEqual([
    ['image/png', true],
    ['image/jpeg', true],
  ]);
  expect(updates.reduce(onFileUpdate, media).images).toMatchObject([
    { file: { uri: 'small 2048' }, result: 'small 300', compressingMedia: false },
    { file: { uri: photo.uri }, result: photo.uri, compressingMedia: false },
  ]);
  expect(told()).toEqual(['imageTypeNotSupported']);
  expect(captureException.mock.calls[0][0].message).toContain(
    'Cannot compress image: {\\"name\\":\\"broken\\",\\"type\\":\\"image/jpeg\\"}. Reason: No picture',
  );
});

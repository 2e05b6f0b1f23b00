import { MAX_IMAGE_SIZE, MAX_VIDEO_SIZE } from '@/shared-common/constants';
import { loadFiles } from './loadFiles';
import { noMedia } from './MediaItem';
import { addFile } from './mediaOperations';

jest.mock('@/platform/makeRandomId', () => ({ makeRandomId: () => String(Math.random()) }));

const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', size: 1, lastModified: '2024' };
const held = addFile(noMedia, loadFiles([photo], noMedia).items);

test.each([
  ['the same photo again', photo, 'mediaUpload:error.mediaAlreadyAdded'],
  ['another photo of that name', { ...photo, lastModified: '2025' }, 'taken'],
  ['a photo of exactly 20 MiB', { ...photo, name: 'b', size: MAX_IMAGE_SIZE }, 'taken'],
  ['one byte more', { ...photo, name: 'b', size: MAX_IMAGE_SIZE + 1 }, 'mediaUpload:error.tooBig'],
  ['a film of 100 MiB', { ...photo, type: 'video/mp4', size: MAX_VIDEO_SIZE }, 'taken'],
  ['neither photo nor film', { ...photo, name: 'b', type: 'application/pdf' }, 'left out'],
])('%s', (_name, file, expected) => {
  const { items, refusals } = loadFiles([file], held);
  expect(items.length ? 'taken' : (refusals[0]?.key ?? 'left out')).toBe(expected);
});

import {
  moveGalleryImage,
  moveGalleryVideo,
  movePetImage,
  movePetVideo,
  moveVideo,
  recreateMovedPetImages,
  recreateMovedPetVideos,
} from './carried/mediaMoves';
import { editImage } from './carried/mediaOperations';
import { FileState, type MediaItem, type MediaValue } from './MediaItem';
import { moveImage } from './mediaMoves';
import { addFile, removeFile } from './mediaOperations';

/** Letters are photos, digits are films; a letter that stands twice is the same file picked twice. */
const items = (ids: string) =>
  [...ids].map(
    (id, index): MediaItem => ({
      fileType: /\d/.test(id) ? 'VIDEO' : 'IMAGE',
      fileState: FileState.Uploaded,
      fileId: id,
      internalId: `${id}${index}`,
      file: { uri: id, name: id },
    }),
  );
const media = (images: string, videos = ''): MediaValue => ({ images: items(images), videos: items(videos) });
const read = (list: MediaItem[]) => list.map(({ file }) => file?.name).join('');
const readBoth = ({ images, videos }: MediaValue) => `${read(images)} ${read(videos)}`;
const [a] = items('a') as [MediaItem];
const newestFirst = { mergeImagesCallback: (held: MediaItem[], added: MediaItem[]) => [...added, ...held] };

test.each<[string, MediaValue, string]>([
  ['added items go to the list of their kind', addFile(media('ab', '1'), items('2c')), 'abc 12'],
  ['in the order that the caller wants', addFile(media('ab', '1'), items('2c'), newestFirst), 'cab 12'],
  ['a removed one takes its equals along', removeFile(media('aba', '1'), a), 'b 1'],
  ['the first moves on', moveImage(media('abcd', '1'), 0, 2), 'bcad 1'],
  ['the last moves back', moveImage(media('abcd', '1'), 3, 1), 'adbc 1'],
  ['onto itself', moveImage(media('abcd', '1'), 1, 1), 'abcd 1'],
  ['a moved one drops its equals', moveImage(media('abca'), 0, 1), 'bac '],
  ['films move among themselves', moveVideo(media('ab', '123'), 2, 0), 'ab 312'],
  [
    'a gallery comes first, in its new order',
    moveGalleryImage({ media: media('abcd', '1'), galleryMedia: media('ca') }, 0, 1),
    'acbd 1',
  ],
  [
    'so do its films',
    moveGalleryVideo({ media: media('a', '123'), galleryMedia: media('', '32') }, 1, 0),
    'a 231',
  ],
])('%s', (_name, moved, expected) => {
  expect(readBoth(moved)).toBe(expected);
});

test('the photos and films of a pet move as others do, their ids too, and nothing moves where none are', () => {
  expect(read(recreateMovedPetImages({ images: items('abc'), fromIndex: 0, toIndex: 2 }))).toBe('bca');
  expect(read(recreateMovedPetVideos({ videos: items('123'), fromIndex: 2, toIndex: 0 }))).toBe('312');

  const updatePetInLitter = jest.fn();
  const pet = { localId: 'rex', petImageIds: ['a', 'b', 'c', 'd'], petVideoIds: [] };
  const litter = { petLocalId: 'rex', petsInLitter: [{ localId: 'ann' }, pet], updatePetInLitter };
  movePetVideo(litter)(0, 0);
  movePetImage({ ...litter, petLocalId: 'ann' })(0, 0);
  movePetImage({ ...litter, petLocalId: 'nobody' })(0, 0);
  movePetImage(litter)(0, 2);
  expect(updatePetInLitter.mock.calls).toEqual([[{ ...pet, petImageIds: ['b', 'c', 'a', 'd'] }]]);
});

test('an edited image is to be uploaded anew, and only that very one', () => {
  const held = media('ab');
  const edited = editImage(held, held.images[0] as MediaItem, 'file:///edited');
  expect(edited.images[0]).toMatchObject({ fileState: FileState.Edited, result: 'file:///edited' });
  expect(edited.images[0]).not.toHaveProperty('fileId');
  expect(editImage(held, { ...a }, 'file:///edited')).toEqual(held);
});

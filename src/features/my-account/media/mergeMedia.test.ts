import { FileState, type MediaItem, type MediaValue } from './MediaItem';
import { mergeMedia } from './mergeMedia';

/** Letters are stored photos; a capital one was picked here and isn't uploaded yet. */
const media = (photos: string): MediaValue => ({
  images: [...photos].map(
    (id): MediaItem => ({
      fileType: 'IMAGE',
      internalId: id,
      ...(id === id.toLowerCase()
        ? { fileState: FileState.Uploaded, fileId: id }
        : { fileState: FileState.Selected }),
    }),
  ),
  videos: [],
});

test.each([
  ['untouched here, one came and one went elsewhere', 'abc', 'abc', 'bcd', 'bcd'],
  ['untouched here, put in order elsewhere', 'abc', 'abc', 'cab', 'cab'],
  ['picked here before the list had arrived', '', 'N', 'ab', 'abN'],
  ['picked here, one came elsewhere', 'ab', 'abN', 'abc', 'abcN'],
  ['a new cover here, one came elsewhere', 'ab', 'Nab', 'abc', 'Nabc'],
  ['removed here, one came elsewhere', 'ab', 'b', 'abc', 'bc'],
  ['put in order here, one went elsewhere', 'abc', 'cab', 'bc', 'cb'],
  ['all removed here', 'ab', '', 'ab', ''],
])('%s', (_name, before, now, stored, expected) => {
  const merged = mergeMedia({ before: media(before), now: media(now), stored: media(stored) });
  expect(merged.images.map(({ internalId }) => internalId).join('')).toBe(expected);
});

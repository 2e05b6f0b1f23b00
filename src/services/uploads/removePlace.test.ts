/*
 * Checks which files are rewritten before an upload, what they are called afterwards, and that
 * rewriting happens one at a time. `compressImage` is mocked, so the tests see only the choice by
 * type, the renaming and the queue.
 */
import { compressImage } from '@/platform/compressImage';
import { removePlace } from './removePlace';

jest.mock('@/platform/compressImage', () => ({
  compressImage: jest.fn(),
  // Only this one address counts as already rewritten; the other tests use different ones.
  isWrittenAnew: ({ uri }: { uri: string }) => uri === 'file:///picked.jpg',
}));

const rewritten = { uri: 'file:///new.jpg', type: 'image/jpeg', size: 9 };

// Without an expected value the file must come back as it was. Only the endings `.heic` and
// `.heif` turn into `.jpg`, so `dog.jpeg` keeps its name.
test.each([
  ['a photo', 'dog.jpeg', 'image/jpeg', { ...rewritten, name: 'dog.jpeg' }],
  ['one as an iPhone takes it', 'IMG_1.HEIC', 'image/heic', { ...rewritten, name: 'IMG_1.jpg' }],
  ['one of a kind that Android names so', 'dog.heif', 'image/heif', { ...rewritten, name: 'dog.jpg' }],
  ['a drawing', 'logo.png', 'image/png', undefined],
  ['a moving picture', 'run.gif', 'image/gif', undefined],
  ['a film', 'run.mp4', 'video/mp4', undefined],
  ['a letter', 'letter.pdf', 'application/pdf', undefined],
  ['what nobody knows', 'letter', undefined, undefined],
])('%s', async (_name, name, type, expected) => {
  jest.mocked(compressImage).mockImplementation(async (file) => ({ ...file, ...rewritten }));
  const file = { uri: 'file:///old', name, type, size: 5 };
  expect(await removePlace(file)).toEqual(expected ?? file);
});

test('a photo that the picker has written anew isn’t written again', async () => {
  const file = { uri: 'file:///picked.jpg', name: 'dog.jpg', type: 'image/jpeg' };
  // Compares identity, not content: a copy would fail here.
  expect(await removePlace(file)).toBe(file);
});

test('photos are written one after the other, also past one that can’t be read', async () => {
  // Counts the calls under way. If a second began during the wait of the first, the count would be
  // 2, the check inside the mock would throw, and that photo's status would be wrong below.
  let running = 0;
  jest.mocked(compressImage).mockImplementation(async (file) => {
    running += 1;
    expect(running).toBe(1);
    await new Promise(setImmediate);
    running -= 1;
    // Thrown after the count has gone down, so the last photo meets a count of 0 if the queue goes
    // on.
    if (file.name === 'broken') throw new Error('No picture');
    return file;
  });
  const photos = ['first', 'broken', 'last'].map((name) => ({ uri: name, name, type: 'image/jpeg' }));
  const results = await Promise.allSettled(photos.map(removePlace));
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
});

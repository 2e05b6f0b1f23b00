const mockEntries = new Map<string, string>();
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockEntries.set(key, value),
    removeItem: async (key: string) => void mockEntries.delete(key),
  },
}));
const mockFiles: Record<string, { size: number; modificationTime: number }> = {};
jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  readDirectoryAsync: async () => Object.keys(mockFiles),
  getInfoAsync: async (uri: string) => ({ uri, exists: true, ...mockFiles[uri.split('/').at(-1) ?? ''] }),
}));

/** A run of the app: what one has noted, the next one reads. */
const run = () => {
  jest.resetModules();
  return require('./photoBeingTaken') as typeof import('./photoBeingTaken');
};
const place = { userId: 'u-1', channelId: 'c-1' };
const endsWithApp = () => new Promise<void>(() => {});
const putDown = (name: string, size: number, secondsFromNow: number) => {
  mockFiles[name] = { size, modificationTime: Date.now() / 1000 + secondsFromNow };
};
const photo = { uri: 'file:///cache/ImagePicker/new.jpeg', name: 'new.jpeg', type: 'image/jpeg', size: 7 };

beforeEach(() => {
  mockEntries.clear();
  for (const name of Object.keys(mockFiles)) delete mockFiles[name];
  putDown('older.jpeg', 5, -60);
});

test('a photo outlives the app for its conversation and person, once', async () => {
  run().notePhoto(place, endsWithApp);
  await new Promise(setImmediate);
  putDown('new.jpeg', 7, 3);
  putDown('picked since.jpeg', 9, 20);

  const next = run();
  expect(await next.claimLeftPhoto({ ...place, channelId: 'c-2' })).toBeUndefined();
  expect(await next.claimLeftPhoto({ ...place, userId: 'u-2' })).toBeUndefined();
  expect(await next.claimLeftPhoto(place)).toEqual(photo);
  expect(await next.claimLeftPhoto(place)).toBeUndefined();
  expect(await run().claimLeftPhoto(place)).toBeUndefined();
});

test.each([
  ['a camera that was left without a photo', endsWithApp, 0],
  ['a photo that has arrived', async () => {}, 7],
])('%s leaves nothing', async (_name, take, size) => {
  run().notePhoto(place, take);
  await new Promise(setImmediate);
  putDown('new.jpeg', size, 3);
  putDown('picked since.jpeg', 9, 20);
  expect(await run().claimLeftPhoto(place)).toBeUndefined();
});

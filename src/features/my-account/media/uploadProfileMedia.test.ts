import {
  getMediaToUpload,
  isFileBeingProcessed,
  isMediaBeingProcessed,
  isMediaProcessedLocally,
} from './carried/mediaStates';
import { FileState, type MediaItem, type MediaValue } from './MediaItem';
import { syncUpload, uploadImage, uploadImageAndTransformResult, uploadVideo } from './uploadProfileMedia';

const item = (internalId: string, others: Partial<MediaItem> = {}): MediaItem => ({
  fileType: 'IMAGE',
  fileState: FileState.Selected,
  internalId,
  file: { uri: internalId, name: internalId, type: 'image/png' },
  ...others,
});

test('seven photos go up in threes, then the films; what was edited goes in its new content', async () => {
  const edited = item('g', { fileState: FileState.Edited, result: 'file:///edited' });
  const images = [...[...'abcdef'].map((id) => item(id)), edited];
  const videos = ['1', '2'].map((id) => item(id, { fileType: 'VIDEO' }));
  const underWay = new Set<string>();
  const together: string[] = [];
  const uploadFile = jest.fn(async ({ uri, name }, onProgress: (percentage: number) => void) => {
    underWay.add(name);
    onProgress(50);
    await new Promise(setImmediate);
    together.push([...underWay].join(''));
    underWay.delete(name);
    return ['b', 'filename'].includes(name) ? undefined : { fileId: `id of ${uri}`, fileUrl: uri };
  });
  const reports: object[] = [];
  const changes: Partial<MediaValue>[] = [];
  const options = {
    modifyMedia: (changed: Partial<MediaValue>) => changes.push(changed),
    onProgress: (report: object) => reports.push(report),
  };
  const results = await syncUpload(
    { images, videos },
    {
      ...options,
      uploadImage: uploadImage({ uploadFile, ...options }),
      uploadVideo: uploadVideo({ uploadFile, ...options }),
    },
  );

  expect(together).toEqual(['abc', 'bc', 'c', 'def', 'ef', 'f', 'filename', '1', '2']);
  expect(uploadFile.mock.calls[6]?.[0]).toEqual({
    uri: 'file:///edited',
    name: 'filename',
    type: 'image/png',
  });
  const { Uploaded, Failed, Edited } = FileState;
  expect(results.map(({ fileState }) => fileState)).toEqual([
    ...[Uploaded, Failed, Uploaded, Uploaded, Uploaded, Uploaded],
    ...[Edited, Uploaded, Uploaded],
  ]);
  expect(changes[0]?.images?.every(({ fileState }) => fileState === FileState.QueuedForUpload)).toBe(true);
  expect(reports.slice(1, 3)).toEqual([{ video_1: 0, video_2: 0 }, { image_a: 50 }]);
  expect(reports.at(-1)).toEqual({ video_2: 50 });
});

test('whoever uploads an item may decide what becomes of it', async () => {
  const upload = uploadImageAndTransformResult({
    uploadFile: async ({ uri }) => ({ fileId: `id of ${uri}`, fileUrl: uri }),
    transformMediaResult: (sent, answer) => ({ ...sent, fallback: answer?.fileId }),
  });
  expect(await upload(item('a'))).toEqual(item('a', { fallback: 'id of a' }));
});

test.each<[string, Partial<MediaItem>, string]>([
  ['picked', {}, 'waits'],
  ['failed', { fileState: FileState.Failed }, 'waits'],
  ['edited', { fileState: FileState.Edited }, 'waits'],
  ['picked, and compressed', { compressingMedia: true }, 'waits, busy, busy on the phone'],
  ['queued', { fileState: FileState.QueuedForUpload }, ''],
  ['uploaded just now', { fileState: FileState.Uploading }, 'busy'],
  ['on the server', { fileState: FileState.Uploaded }, ''],
])('what is under way: %s', (_name, state, expected) => {
  const one = item('a', state);
  const media = { images: [one], videos: [] };
  const told = [
    getMediaToUpload(media).images && 'waits',
    isFileBeingProcessed(one) && isMediaBeingProcessed({ media }) && 'busy',
    isMediaProcessedLocally({ media }) && 'busy on the phone',
  ];
  expect(told.filter(Boolean).join(', ')).toBe(expected);
  expect(isMediaBeingProcessed({})).toBe(false);
});

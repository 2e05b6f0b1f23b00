import type { LocalFile } from '@/platform/postForm';
import type { UploadResult } from '@/services/uploads/uploadOnce';
import { FileType } from '@/shared-common/enums/FileType';
import { FileState, type MediaItem, type MediaValue } from './MediaItem';

export const IMAGES_IN_UPLOAD_CHUNK = 3;

/** The sent part of a file in percent, as "image_" or "video_" with the id of its item. */
export type ProgressReport = Record<string, number>;
type Reports = {
  /** Takes over the items of each step, by their ids. */
  modifyMedia?: (changed: Partial<MediaValue>) => void;
  onProgress?: (report: ProgressReport) => void;
};
type Kind = 'image' | 'video';

const asChange = (item: MediaItem): Partial<MediaValue> =>
  item.fileType === FileType.Image ? { images: [item] } : { videos: [item] };

export const handleUploadProgress =
  (kind: Kind, internalId: string, onProgress?: Reports['onProgress']) => (percentage: number) =>
    onProgress?.({ [`${kind}_${internalId}`]: percentage });

const getContent = ({ fileState, result, file }: MediaItem): LocalFile | undefined =>
  fileState === FileState.Edited && result
    ? { uri: result, name: 'filename', type: file?.type ?? 'image/jpeg' }
    : file;

type Answer = UploadResult | undefined;

const toResult = (item: MediaItem, answer: Answer): MediaItem => {
  // An edited image stays one until it is there: its next upload would send the old content otherwise.
  const missing = item.fileState === FileState.Edited ? FileState.Edited : FileState.Failed;
  return {
    ...item,
    fileId: answer?.fileId,
    fallback: answer?.filePreviewUrl,
    fileState: answer ? FileState.Uploaded : missing,
  };
};

type Options = Reports & {
  uploadFile: (file: LocalFile, onProgress: (percentage: number) => void) => Promise<Answer>;
};
/** What becomes of an item with the server's answer. */
type Transformation = { transformMediaResult: typeof toResult };

const uploadItem =
  (kind: Kind) =>
  ({ uploadFile, modifyMedia, onProgress, transformMediaResult }: Options & Transformation) =>
  async (item: MediaItem): Promise<MediaItem> => {
    modifyMedia?.(asChange({ ...item, fileState: FileState.Uploading }));
    const content = getContent(item);
    const report = handleUploadProgress(kind, item.internalId, onProgress);
    return transformMediaResult(item, content && (await uploadFile(content, report)));
  };
export const uploadImageAndTransformResult = uploadItem('image');
export const uploadVideoAndTransformResult = uploadItem('video');

export const uploadImage = (options: Options) =>
  uploadImageAndTransformResult({ ...options, transformMediaResult: toResult });
export const uploadVideo = (options: Options) =>
  uploadVideoAndTransformResult({ ...options, transformMediaResult: toResult });

type Uploads = Reports & Record<'uploadImage' | 'uploadVideo', (item: MediaItem) => Promise<MediaItem>>;

/** Sends all given items: photos three at a time, then one film after the other. */
export const syncUpload = async (
  { images, videos }: MediaValue,
  { uploadImage, uploadVideo, modifyMedia, onProgress }: Uploads,
) => {
  const queue = (item: MediaItem) => ({ ...item, fileState: FileState.QueuedForUpload });
  modifyMedia?.({ images: images.map(queue), videos: videos.map(queue) });
  onProgress?.(Object.fromEntries(images.map(({ internalId }) => [`image_${internalId}`, 0])));
  onProgress?.(Object.fromEntries(videos.map(({ internalId }) => [`video_${internalId}`, 0])));

  const results: MediaItem[] = [];
  for (let start = 0; start < images.length; start += IMAGES_IN_UPLOAD_CHUNK) {
    const chunk = images.slice(start, start + IMAGES_IN_UPLOAD_CHUNK);
    results.push(...(await Promise.all(chunk.map(uploadImage))));
  }
  for (const video of videos) results.push(await uploadVideo(video));
  for (const result of results) modifyMedia?.(asChange(result));
  return results;
};

import type { LocalFile } from '@/platform/postForm';
import type { UploadResult } from '@/services/uploads/uploadOnce';
import { FileType } from '@/shared-common/enums/FileType';
import { FileState, type MediaItem, type MediaValue } from './MediaItem';

export const IMAGES_IN_UPLOAD_CHUNK = 3;

type Options = {
  uploadFile: (file: LocalFile) => Promise<UploadResult | undefined>;
  /** Takes over the items of each step, by their ids. */
  modifyMedia: (changed: Partial<MediaValue>) => void;
};

const ON_THE_WAY: FileState[] = [FileState.QueuedForUpload, FileState.Uploading, FileState.Uploaded];
export const filterMediaToUpload = ({ fileState }: MediaItem) => !ON_THE_WAY.includes(fileState);

const asChange = (item: MediaItem): Partial<MediaValue> =>
  item.fileType === FileType.Image ? { images: [item] } : { videos: [item] };

/** Sends what isn't on the server yet: photos three at a time, then one film after the other. */
export const syncUpload = async ({ images, videos }: MediaValue, { uploadFile, modifyMedia }: Options) => {
  const upload = async (item: MediaItem): Promise<MediaItem> => {
    modifyMedia(asChange({ ...item, fileState: FileState.Uploading }));
    const answer = item.file && (await uploadFile(item.file));
    return {
      ...item,
      fileId: answer?.fileId,
      fallback: answer?.filePreviewUrl,
      fileState: answer ? FileState.Uploaded : FileState.Failed,
    };
  };
  const queue = (items: MediaItem[]) =>
    items.filter(filterMediaToUpload).map((item) => ({ ...item, fileState: FileState.QueuedForUpload }));
  const queued = { images: queue(images), videos: queue(videos) };
  modifyMedia(queued);

  const results: MediaItem[] = [];
  for (let start = 0; start < queued.images.length; start += IMAGES_IN_UPLOAD_CHUNK) {
    const chunk = queued.images.slice(start, start + IMAGES_IN_UPLOAD_CHUNK);
    results.push(...(await Promise.all(chunk.map(upload))));
  }
  for (const video of queued.videos) results.push(await upload(video));
  for (const result of results) modifyMedia(asChange(result));
  return results;
};

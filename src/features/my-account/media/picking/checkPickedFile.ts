import { FileType } from '@/shared-common/enums/FileType';
import { findExceededLimit, MAX_IMAGE_SIZE, MAX_VIDEO_SIZE } from '@/shared-common/uploadLimits';
import type { MediaValue, PickedMedia } from '../MediaItem';
import { areFilesEqual } from '../mediaOperations';

type Refusal = { key: string; i18nVariables?: Record<string, unknown> };

/** Says why a picked photo or film can't join the others, if it can't. */
export const checkPickedFile = (
  file: PickedMedia,
  type: FileType,
  { images, videos }: MediaValue,
): Refusal | undefined => {
  const [held, limit] = type === FileType.Image ? [images, MAX_IMAGE_SIZE] : [videos, MAX_VIDEO_SIZE];
  const exceeded = findExceededLimit(file.size, limit);
  if (exceeded)
    return { key: 'mediaUpload:error.tooBig', i18nVariables: { fileName: file.name, ...exceeded } };
  return held.some((item) => areFilesEqual(item, { file }))
    ? { key: 'mediaUpload:error.mediaAlreadyAdded' }
    : undefined;
};

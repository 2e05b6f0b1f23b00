import { MAX_IMAGE_SIZE, MAX_VIDEO_SIZE, MEGABYTE } from '@/shared-common/constants';
import { FileType } from '@/shared-common/enums/FileType';
import type { MediaValue, PickedMedia } from './MediaItem';
import { areFilesEqual } from './mediaOperations';

type Refusal = { key: string; i18nVariables?: Record<string, unknown> };

/** Says why a picked photo or film can't join the others, if it can't. */
export const checkPickedFile = (
  file: PickedMedia,
  type: FileType,
  { images, videos }: MediaValue,
): Refusal | undefined => {
  const [held, limit] = type === FileType.Image ? [images, MAX_IMAGE_SIZE] : [videos, MAX_VIDEO_SIZE];
  if (file.size && file.size > limit) {
    const i18nVariables = { fileName: file.name, sizeLimit: limit / MEGABYTE };
    return { key: 'mediaUpload:error.tooBig', i18nVariables };
  }
  return held.some((item) => areFilesEqual(item, { file }))
    ? { key: 'mediaUpload:error.mediaAlreadyAdded' }
    : undefined;
};

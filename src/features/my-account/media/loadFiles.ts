import { makeRandomId } from '@/platform/makeRandomId';
import { MAX_IMAGE_SIZE, MAX_VIDEO_SIZE, MEGABYTE } from '@/shared-common/constants';
import { FileType } from '@/shared-common/enums/FileType';
import { FileState, type MediaItem, type MediaValue, type PickedMedia } from './MediaItem';
import { areFilesEqual } from './mediaOperations';

type Refusal = { key: string; i18nVariables?: Record<string, unknown> };

const findType = ({ type }: PickedMedia) => {
  if (type?.includes('image')) return FileType.Image;
  return type?.includes('video') ? FileType.Video : undefined;
};

const findRefusal = (file: PickedMedia, held: MediaItem[], limit: number): Refusal | undefined => {
  if (file.size && file.size > limit) {
    const i18nVariables = { fileName: file.name, sizeLimit: limit / MEGABYTE };
    return { key: 'mediaUpload:error.tooBig', i18nVariables };
  }
  return held.some((item) => areFilesEqual(item, { file }))
    ? { key: 'mediaUpload:error.mediaAlreadyAdded' }
    : undefined;
};

/** The new items of picked files, and why the others are none. What is neither photo nor film is left out. */
export const loadFiles = (files: PickedMedia[], held: MediaValue) => {
  const items: MediaItem[] = [];
  const refusals: Refusal[] = [];
  for (const file of files) {
    const fileType = findType(file);
    if (!fileType) continue;
    const refusal =
      fileType === FileType.Image
        ? findRefusal(file, held.images, MAX_IMAGE_SIZE)
        : findRefusal(file, held.videos, MAX_VIDEO_SIZE);
    if (refusal) refusals.push(refusal);
    else items.push({ fileType, file, fileState: FileState.Selected, internalId: makeRandomId() });
  }
  return { items, refusals };
};

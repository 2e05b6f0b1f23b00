import { FileType } from '@/shared-common/enums/FileType';
import type { MediaItem, MediaValue } from './MediaItem';

/** Whether two items are the same photo: picked from the same file, or known by the same id. */
export const areFilesEqual = (one: Partial<MediaItem>, other: Partial<MediaItem>): boolean =>
  Boolean(
    (one.file?.name &&
      one.file.name === other.file?.name &&
      one.file.lastModified === other.file.lastModified) ||
      (one.internalId && one.internalId === other.internalId),
  );

const isOf = (type: FileType) => (item: MediaItem) => item.fileType === type;

export const defaultMergeMediaCallback = (held: MediaItem[], added: MediaItem[]) => [...held, ...added];

export const addFile = (
  { images, videos }: MediaValue,
  added: MediaItem[],
  { mergeImagesCallback = defaultMergeMediaCallback, mergeVideosCallback = defaultMergeMediaCallback } = {},
): MediaValue => ({
  images: mergeImagesCallback(images.filter(isOf(FileType.Image)), added.filter(isOf(FileType.Image))),
  videos: mergeVideosCallback(videos.filter(isOf(FileType.Video)), added.filter(isOf(FileType.Video))),
});

export const removeFile = ({ images, videos }: MediaValue, removed: MediaItem): MediaValue => {
  const stays = (item: MediaItem) => !areFilesEqual(removed, item);
  return { images: images.filter(stays), videos: videos.filter(stays) };
};

/** Replaces the items of the lists that have the ids of the given ones. */
export const updateMediaWithChanges = (media: MediaValue, changed: Partial<MediaValue>): MediaValue => {
  const update = (items: MediaItem[], changes: MediaItem[] = []) =>
    items.map((item) => changes.find(({ internalId }) => internalId === item.internalId) ?? item);
  return { images: update(media.images, changed.images), videos: update(media.videos, changed.videos) };
};

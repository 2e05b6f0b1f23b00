import type { MediaItem, MediaValue } from './MediaItem';
import { areFilesEqual } from './mediaOperations';

/** The item ends at the place of the other one. What equals it goes: a list shows each photo once. */
export const moveItem = (items: MediaItem[], from: number, to: number) => {
  const moved = items[from] ?? {};
  const moving = [...items];
  moving.splice(to, 0, ...moving.splice(from, 1));
  return moving.filter((item) => item === moved || !areFilesEqual(moved, item));
};

export const moveImage = (media: MediaValue, from: number, to: number): MediaValue => ({
  ...media,
  images: moveItem(media.images, from, to),
});

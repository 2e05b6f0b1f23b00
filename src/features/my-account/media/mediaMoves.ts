import type { MediaItem, MediaValue } from './MediaItem';
import { areFilesEqual } from './mediaOperations';

/** The entry ends at the place of the other one; those between close up. */
export const moveEntry = <TEntry>(entries: readonly TEntry[], from: number, to: number): TEntry[] => {
  const moved = [...entries];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
};

/** What equals the moved item goes: a list shows each photo once. */
export const moveItem = (items: MediaItem[], from: number, to: number) => {
  const moved = items[from] ?? {};
  return moveEntry(items, from, to).filter((item) => item === moved || !areFilesEqual(moved, item));
};

export type List = keyof MediaValue;

export const moveIn = (list: List) => (media: MediaValue, from: number, to: number) => ({
  ...media,
  [list]: moveItem(media[list], from, to),
});
export const moveImage = moveIn('images');

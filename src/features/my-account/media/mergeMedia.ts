import type { MediaItem, MediaValue } from './MediaItem';

type Versions<T> = {
  /** What the server had when it was last asked. */
  before: T;
  /** What stands here, with all that was picked, moved and removed since. */
  now: T;
  /** What the server has by this moment: another device may have changed it. */
  stored: T;
};

const idOf = ({ fileId, internalId }: MediaItem) => fileId ?? internalId;

const mergeItems = ({ before, now, stored }: Versions<MediaItem[]>) => {
  const has = (items: MediaItem[], item: MediaItem) => items.some((other) => idOf(other) === idOf(item));
  const isUntouched =
    now.length === before.length && now.every((item, index) => has(before.slice(index, index + 1), item));
  if (isUntouched) return stored;
  const kept = now.filter((item) => has(stored, item) || !has(before, item));
  const addedElsewhere = stored.filter((item) => !has(before, item) && !has(now, item));
  // They follow what is stored already; what was picked here comes last.
  const end = kept.findLastIndex((item) => has(stored, item)) + 1;
  return [...kept.slice(0, end), ...addedElsewhere, ...kept.slice(end)];
};

/** Does to the server's list what was done here, so that no device undoes what another one has saved. */
export const mergeMedia = ({ before, now, stored }: Versions<MediaValue>): MediaValue => ({
  images: mergeItems({ before: before.images, now: now.images, stored: stored.images }),
  videos: mergeItems({ before: before.videos, now: now.videos, stored: stored.videos }),
});

/** The server's items by the records at hand: what was just uploaded goes on showing its picture from the phone. */
export const recogniseMedia = (stored: MediaValue, known: MediaValue): MediaValue => {
  const recognise = (items: MediaItem[], records: MediaItem[]) =>
    items.map((item) => records.find((record) => idOf(record) === idOf(item)) ?? item);
  return {
    images: recognise(stored.images, known.images),
    videos: recognise(stored.videos, known.videos),
  };
};

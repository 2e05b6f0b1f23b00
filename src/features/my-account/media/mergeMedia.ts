import { type ListVersions, mergeLists } from '../form/mergeLists';
import type { MediaItem, MediaValue } from './MediaItem';

const idOf = ({ fileId, internalId }: MediaItem) => fileId ?? internalId;

export const mergeMedia = (
  { before, now, stored }: ListVersions<MediaValue>,
  uploaded: ReadonlySet<string>,
): MediaValue => {
  const merge = (list: keyof MediaValue) =>
    mergeLists({ before: before[list], now: now[list], stored: stored[list] }, idOf, uploaded);
  return { images: merge('images'), videos: merge('videos') };
};

/** The server's items by the records at hand: what was just uploaded goes on showing its picture from the phone. */
export const recogniseMedia = (stored: MediaValue, known: MediaValue): MediaValue => {
  const recognise = (items: MediaItem[], records: MediaItem[]) =>
    items.map((item) => records.find((record) => idOf(record) === idOf(item)) ?? item);
  return {
    images: recognise(stored.images, known.images),
    videos: recognise(stored.videos, known.videos),
  };
};

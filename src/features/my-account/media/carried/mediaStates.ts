import { FileState, type MediaItem, type MediaValue } from '../MediaItem';
import { isIn, type State } from '../mediaStates';

const isWaiting = isIn(FileState.Selected, FileState.Edited, FileState.Failed);

export const filterMediaBeingUploaded = isIn(FileState.Uploading);
export const filterMediaBeingCompressed = ({ compressingMedia }: State) => compressingMedia === true;
export const isFileBeingProcessed = (item: State) =>
  filterMediaBeingUploaded(item) || filterMediaBeingCompressed(item);

const hasSome =
  (test: (item: MediaItem) => boolean) =>
  ({ media }: { media?: MediaValue }) =>
    [...(media?.images ?? []), ...(media?.videos ?? [])].some(test);

export const isMediaBeingProcessed = hasSome(isFileBeingProcessed);
export const isMediaProcessedLocally = hasSome(filterMediaBeingCompressed);

/** The lists of what still has to go up, without the empty ones. */
export const getMediaToUpload = ({ images, videos }: MediaValue): Partial<MediaValue> => {
  const waiting = { images: images.filter(isWaiting), videos: videos.filter(isWaiting) };
  return Object.fromEntries(Object.entries(waiting).filter(([, items]) => items.length > 0));
};

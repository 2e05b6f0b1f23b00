import { FileState, type MediaItem } from './MediaItem';

export type State = Partial<Pick<MediaItem, 'fileState' | 'compressingMedia'>>;

export const isIn =
  (...states: FileState[]) =>
  ({ fileState }: State) =>
    fileState !== undefined && states.includes(fileState);

const isOnTheWayOrThere = isIn(FileState.QueuedForUpload, FileState.Uploading, FileState.Uploaded);

export const filterMediaToUpload = (item: State) => !isOnTheWayOrThere(item);
export const filterUploadedMedia = isIn(FileState.Uploaded);

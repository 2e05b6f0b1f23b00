import type { LocalFile } from '@/platform/postForm';
import type { FileType } from '@/shared-common/enums/FileType';

export const FileState = {
  Selected: 'Selected',
  QueuedForUpload: 'QueuedForUpload',
  Uploading: 'Uploading',
  Uploaded: 'Uploaded',
  Failed: 'Failed',
} as const;
export type FileState = (typeof FileState)[keyof typeof FileState];

/** `lastModified` tells apart two files of one name. */
export type PickedMedia = LocalFile & { lastModified?: string };

/** A photo or film of the profile: just picked, on its way, or stored. */
export type MediaItem = {
  fileType: FileType;
  /** What the item is known by in its list: the server's id for stored ones, else one of its own. */
  internalId: string;
  fileState: FileState;
  /** The server's id, once uploaded. */
  fileId?: string;
  /** What is to be uploaded. Stored items have none. */
  file?: PickedMedia;
  /** Where a stored item can be seen. */
  result?: string;
  /** Another place to see it. */
  fallback?: string;
};

/** The first image is the profile's cover; the order is the one that is stored. */
export type MediaValue = { images: MediaItem[]; videos: MediaItem[] };

export const noMedia: MediaValue = { images: [], videos: [] };

import type { LocalFile } from '@/platform/postForm';
import type { FileType } from '@/shared-common/enums/FileType';

export const FileState = {
  Selected: 'Selected',
  QueuedForUpload: 'QueuedForUpload',
  Uploading: 'Uploading',
  Uploaded: 'Uploaded',
  Failed: 'Failed',
  /** Changed on the phone: its new content is in `result`. */
  Edited: 'Edited',
} as const;
export type FileState = (typeof FileState)[keyof typeof FileState];

export const FileSource = { Mother: 'Mother', Media: 'Media', Draft: 'Draft' } as const;
export type FileSource = (typeof FileSource)[keyof typeof FileSource];

/** `lastModified` tells apart two files of one name. */
export type PickedMedia = LocalFile & { lastModified?: string };

/** A photo or film of the profile: just picked, on its way, or stored. */
export type MediaItem = {
  fileType: FileType;
  /** What the item is known by in its list: the server's id for stored ones, else one of its own. */
  internalId: string;
  fileState: FileState;
  fileSource?: FileSource;
  /** The server's id, once uploaded. */
  fileId?: string;
  /** What is to be uploaded. Stored items have none. */
  file?: PickedMedia;
  /** Where the item can be seen: its address on the server, or that of its new content on the phone. */
  result?: string;
  /** Another place to see it. */
  fallback?: string;
  /** From picking an image until its compression has ended. */
  compressingMedia?: boolean;
};

/** The first image is the profile's cover; the order is the one that is stored. */
export type MediaValue = { images: MediaItem[]; videos: MediaItem[] };

export const noMedia: MediaValue = { images: [], videos: [] };

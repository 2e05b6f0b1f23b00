export const MEGABYTE = 1024 * 1024;
export const MAX_IMAGE_SIZE = 20 * MEGABYTE;
export const MAX_VIDEO_SIZE = 100 * MEGABYTE;
/** For what people attach to a message. */
export const ONE_GIGABYTE_IN_BYTES = 1024 * MEGABYTE;

export const IMAGE_HEIC_TYPE = 'image/heic';

export const BREEDER_PROFILE_MAX_IMAGE_COUNT = 5;
export const BREEDER_PROFILE_MAX_VIDEO_COUNT = 5;

/** The limit in megabytes, for the message, when a picked file is above it. A size that isn't known passes. */
export const findExceededLimit = (size: number | null | undefined, limit: number) =>
  size && size > limit ? { sizeLimit: limit / MEGABYTE } : undefined;

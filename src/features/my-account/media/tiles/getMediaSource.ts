import type { MediaItem } from '../MediaItem';

/** A picked item is shown from the phone, a stored one from its address. */
export const getMediaSource = ({ file, result }: MediaItem) => ({ uri: file?.uri ?? result });

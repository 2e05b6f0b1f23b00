import { ImageError } from '@/mobile-ui-library/images/imageUrls';
import { compressImage } from '@/platform/compressImage';
import { messageOf } from '@/shared-common/messageOf';
import type { PickedMedia } from '../MediaItem';

const LARGEST = 2048;

type Bounds = { maxWidth?: number; maxHeight?: number };
export type CompressionOptions = Bounds & {
  /** Gets the smaller picture and the address of its preview. Without it nothing is compressed. */
  onComplete?: (file: PickedMedia, preview: string) => void;
  /** Gets the picture as it was, and its address. */
  onError?: (error: ImageError, file: PickedMedia, address: string) => void;
  /** Without it the preview is the smaller picture itself. */
  previewOptions?: Bounds;
};

export const startCompression = async (
  image: PickedMedia,
  { onComplete, onError, maxWidth = LARGEST, maxHeight = LARGEST, previewOptions }: CompressionOptions,
) => {
  if (!onComplete) return;
  try {
    const file = await compressImage(image, { maxWidth, maxHeight, quality: 1 });
    const preview = previewOptions ? await compressImage(image, previewOptions) : file;
    onComplete(file, preview.uri);
  } catch (failure) {
    const { name, type, uri } = image;
    const reason = `${JSON.stringify({ name, type })}. Reason: ${messageOf(failure)}`;
    onError?.(new ImageError(`Cannot compress image: ${reason}`), image, uri);
  }
};

/** One after the other: each takes much of a phone's memory. */
export const startImagesCompressionSync = async (images: PickedMedia[], options: CompressionOptions) => {
  for (const image of images) await startCompression(image, options);
};

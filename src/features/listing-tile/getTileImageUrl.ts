import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';

export type TileImage = { originalImage?: string | null } | null;

/** A picture in the size of cards. A page opened from a card begins with the very same one. */
export const getTileImageUrl = (image?: TileImage) =>
  getOriginalImageUrl({
    src: image?.originalImage,
    width: 640,
    height: 480,
    crop: '4:3,offset-y30',
    quality: 75,
  });

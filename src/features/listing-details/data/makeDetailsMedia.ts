import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import type { GalleryItem } from '@/features/listing-media/GalleryItem';
import { getTileImageUrl } from '@/features/listing-tile/getTileImageUrl';
import type { ListingRecord } from '../ListingRecord';

type Media = Pick<ListingRecord, 'images' | 'videos' | 'motherImage'>;

/** All pictures and films. The first one begins as the card showed it, if it is the same picture. */
export const makeDetailsMedia = (
  { images, videos, motherImage }: Media,
  { isHLSEnabled, cardPicture }: { isHLSEnabled: boolean; cardPicture?: string | null },
): GalleryItem[] => {
  const media = formatGalleryMedia(images, videos, {
    motherOriginalImage: motherImage?.originalImage,
    isHLSEnabled,
  });
  const [first, ...others] = media;
  const isKnown = cardPicture && getTileImageUrl(images?.[0]) === cardPicture;
  return first && isKnown ? [{ ...first, previewUri: cardPicture }, ...others] : media;
};

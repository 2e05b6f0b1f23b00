import { getOriginalImageUrl, makeFastlyImageUrl, makeVideoUrl } from '@/mobile-ui-library/images/imageUrls';
import { VideoType } from '@/shared-common/enums/VideoType';
import type { GalleryItem } from './GalleryItem';
import { FULLSCREEN_WIDTH, PAGE_WIDTH } from './photoWidths';

export type GalleryImageRecord = { originalImage?: string | null; url?: string | null };
export type GalleryVideoRecord = {
  id: string;
  url?: string | null;
  type?: string | null;
  thumbs?: string | null;
  hlsUrl?: string | null;
};
type Options = { motherOriginalImage?: string | null; isHLSEnabled?: boolean };
type Records<TRecord> = readonly (TRecord | null | undefined)[] | null;

/** A film's preview in the size of a card. Nothing for an address that can't be resized. */
export const makeVideoThumbUrl = (thumbs?: string | null) =>
  thumbs?.startsWith('http')
    ? makeFastlyImageUrl({ src: thumbs, width: 320, height: 240, crop: '4:3,offset-y30', quality: 75 })
    : undefined;

const formatImage = (image: GalleryImageRecord, motherOriginalImage?: string | null): GalleryItem => {
  const src = image.originalImage || image.url;
  return {
    type: 'image',
    uri: getOriginalImageUrl({ src, width: FULLSCREEN_WIDTH }) ?? '',
    thumbUri: getOriginalImageUrl({ src, width: PAGE_WIDTH }) ?? '',
    showBadge: !!motherOriginalImage && motherOriginalImage === image.originalImage,
  };
};

const formatVideo = (
  { id, url, type, thumbs, hlsUrl }: GalleryVideoRecord,
  isHLSEnabled: boolean,
): GalleryItem => {
  if (type === VideoType.Youtube) return { id, type, thumbUri: thumbs, uri: url ?? '' };
  if (type === VideoType.Vimeo) return { id, type, uri: url ?? '' };
  const film = { id, type: VideoType.Mp4, thumbUri: makeVideoThumbUrl(thumbs) };
  return isHLSEnabled && hlsUrl
    ? { ...film, uri: makeVideoUrl(hlsUrl), fallbackUrl: url ? makeVideoUrl(url) : undefined }
    : { ...film, uri: makeVideoUrl(url ?? '') };
};

const present = <TRecord>(records?: Records<TRecord>) => records?.filter((record) => record != null) ?? [];

/** The pictures of a listing, a pet or a person, then their films. */
export const formatGalleryMedia = (
  images?: Records<GalleryImageRecord>,
  videos?: Records<GalleryVideoRecord>,
  { motherOriginalImage, isHLSEnabled = false }: Options = {},
): GalleryItem[] => [
  ...present(images).map((image) => formatImage(image, motherOriginalImage)),
  ...present(videos).map((video) => formatVideo(video, isHLSEnabled)),
];

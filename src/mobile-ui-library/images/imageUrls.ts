import { Config } from '@/config/Config';

/** What the API's address templates leave open. */
export enum ImageUrlPlaceholder {
  Resolution = '##RESOLUTION##',
  Name = '##NAME##',
  Domain = '##DOMAIN##',
}

export class ImageError extends Error {
  name = 'ImageError';
}

type ResizeOptions = {
  width?: number;
  height?: number;
  fit?: string;
  crop?: string;
  quality?: number;
  format?: string;
};

/** Fills a placeholder as plain text: a "$" in the value has no meaning. */
const fill = (template: string, placeholder: ImageUrlPlaceholder, value: string) =>
  template.replace(placeholder, () => value);

export const makeImageUrl = (template: string, resolution: string, name?: string) =>
  fill(fill(template, ImageUrlPlaceholder.Resolution, resolution), ImageUrlPlaceholder.Name, name || 'image');

export const makeVideoUrl = (template: string, name?: string) =>
  fill(template, ImageUrlPlaceholder.Name, name || 'video');

/** The address of the file as it was uploaded: outside the folder of the reduced copies, and a ".jpeg". */
export const makeOriginalImageUrl = (template: string) => {
  const [path = '', ...query] = fill(template, ImageUrlPlaceholder.Name, 'originalImage').split('?');
  const original = path.replace(/\/100(?=\/|$)/, '').replace(/\.jpg$/, '.jpeg');
  return [original, ...query].join('?');
};

/** The address of a resized copy, which the image host makes on the way. */
export const makeFastlyImageUrl = ({
  src,
  width,
  height,
  fit = 'bounds',
  crop,
  quality,
  format,
}: ResizeOptions & { src: string }): string => {
  if (!src?.startsWith('http')) throw new ImageError(`Invalid image source: ${src}`);
  const url = new URL(src);
  url.searchParams.set('format', format || (url.pathname.endsWith('png') ? 'webply' : 'webp'));
  if (width) url.searchParams.set('width', String(width));
  if (height) {
    url.searchParams.set('height', String(height));
    url.searchParams.set('fit', fit);
  }
  if (crop) url.searchParams.set('crop', crop);
  if (quality) url.searchParams.set('quality', String(quality));
  return url.toString();
};

const canUseFastly = (src: string) =>
  src.startsWith(Config.CLOUDFRONT_HOSTNAME) && src.includes('/originalImages/');

/** A full-size image of our own host in the size asked for; any other address as it is. */
export const getOriginalImageUrl = ({
  src,
  ...options
}: ResizeOptions & { src?: string | null }): string | null => {
  if (!src) return null;
  return canUseFastly(src) ? makeFastlyImageUrl({ ...options, src: makeOriginalImageUrl(src) }) : src;
};

/** The same picture in a format that every device can draw. */
export const getJpgFallbackUrl = (address?: string | null): string => {
  if (!address) return '';
  try {
    const url = new URL(address);
    if (!url.searchParams.has('format')) return address;
    url.searchParams.set('format', 'jpg');
    return url.toString();
  } catch {
    return address;
  }
};

export const ImageSize = {
  original: 'image',
  watermarked: 'image_wm',
  image938: '938x527',
  thumb120: 'thumb_120x120',
  thumb192: 'thumb_192x192',
  thumb480: 'thumb_480x270',
  thumb749: 'thumb_749x421',
  thumb938: 'thumb_938x527',
} as const;
export type ImageSize = (typeof ImageSize)[keyof typeof ImageSize];

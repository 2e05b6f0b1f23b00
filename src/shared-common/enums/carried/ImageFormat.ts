export const ImageFormat = {
  Jpeg: 'jpeg',
  Webp: 'webp',
} as const;
export type ImageFormat = (typeof ImageFormat)[keyof typeof ImageFormat];

export type AvatarSize = 'xs' | 's' | 'm' | 'l' | 'xl';
export type AvatarShape = 'circle' | 'square';

/** Pixels of the picture to ask the image service for. */
export const SIZE_TO_IMAGE_WIDTH: Record<AvatarSize, number> = { xs: 64, s: 96, m: 120, l: 192, xl: 360 };

export const SHAPE_CLASS: Record<AvatarShape, string> = { circle: 'rounded-full', square: 'rounded-lg' };

export const MobileAgent = {
  Android: 'Android',
  IPhone: 'iPhone',
  BlackBerry: 'BlackBerry',
  WindowsPhone: 'Windows Phone',
  iPad: 'iPad',
  iPod: 'iPod',
  webOS: 'webOS',
} as const;
export type MobileAgent = (typeof MobileAgent)[keyof typeof MobileAgent];

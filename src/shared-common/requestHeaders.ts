export const PLATFORM_HEADER_NAME = 'x-mobile-platform';
export const MOBILE_APP_VERSION_HEADER_NAME = 'x-mobile-app-version';

export const MobilePlatform = { Android: 'android', Ios: 'ios' } as const;
export type MobilePlatform = (typeof MobilePlatform)[keyof typeof MobilePlatform];

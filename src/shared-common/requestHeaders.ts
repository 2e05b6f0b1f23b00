export const PLATFORM_HEADER_NAME = 'x-mobile-platform';
export const MOBILE_APP_VERSION_HEADER_NAME = 'x-mobile-app-version';
export const USER_AGENT_HEADER_NAME = 'user-agent';
export const PROXY_API_HEADER_TOKEN_NAME = 'x-lms-proxy-api-token';
export const OSTRELL_SESSION_ID_HEADER = 'x-ostrell-session-id';

export const MobilePlatform = { Android: 'android', Ios: 'ios' } as const;
export type MobilePlatform = (typeof MobilePlatform)[keyof typeof MobilePlatform];

export const PLATFORM_HEADER_NAME = 'x-mobile-platform';
export const MOBILE_APP_VERSION_HEADER_NAME = 'x-mobile-app-version';
export const USER_AGENT_HEADER_NAME = 'user-agent';
export const PROXY_API_HEADER_TOKEN_NAME = 'x-lms-proxy-api-token';
export const OSTRELL_SESSION_ID_HEADER = 'x-ostrell-session-id';

export const MobilePlatform = { Android: 'android', Ios: 'ios' } as const;
export type MobilePlatform = (typeof MobilePlatform)[keyof typeof MobilePlatform];

/** Just below the largest number that the server can store. */
export const MAX_PRICE_VALUE = 2147483600;

/** The server fills adverts that name no pets with one of this name. It is never shown. */
export const NAMELESS_PET = 'DefaultPet';

export const MEGABYTE = 1024 * 1024;
export const ONE_GIGABYTE_IN_BYTES = 1024 * MEGABYTE;
export const MAX_IMAGE_SIZE = 20 * MEGABYTE;
export const MAX_VIDEO_SIZE = 100 * MEGABYTE;
export const IMAGE_HEIC_TYPE = 'image/heic';

export const MAX_IMAGE_COUNT = 40;
export const MAX_IMAGE_COUNT_WITH_MOTHER_IMAGE = MAX_IMAGE_COUNT + 1;
export const MAX_VIDEOS_COUNT = 5;
export const BREEDER_PROFILE_MAX_IMAGE_COUNT = 5;
export const BREEDER_PROFILE_MAX_VIDEO_COUNT = 5;

export const KILOMETERS_TO_MILES_CONVERSION_RATE = 1.609344;
export const DEFAULT_DISTANCE_FILTER_VALUE_KILOMETERS = 48;
export const NATION_WIDE_DISTANCE_FILTER_VALUE_KILOMETERS = 1609;

export const MetricPlatformEnum = {
  ClientMobile: 'client-mobile',
  ClientDesktop: 'client-desktop',
  AppIos: 'app-ios',
  AppAndroid: 'app-android',
} as const;
export type MetricPlatformEnum = (typeof MetricPlatformEnum)[keyof typeof MetricPlatformEnum];

import { Config } from '@/config/Config';

export const AmplitudeUserPlatform = { App: 'App' } as const;

export const AmplitudeUserProperties = {
  Marketplace: 'OSTRELL Marketplace',
  Platform: 'OSTRELL Platform',
  AppStoreVersion: 'OSTRELL App Store Version',
  AppNativeVersion: 'OSTRELL App Native Version',
  AppBuildVersion: 'OSTRELL App Build Version',
  IsUserIdVerified: 'OSTRELL Is User Id Verified',
  IsTopBreeder: 'OSTRELL Is Top Breeder',
  UserIntent: 'OSTRELL User Intent',
  UserType: 'OSTRELL User Type',
} as const;

/** What every event carries about the build. */
export const staticUserProperties: Record<string, string> = {
  [AmplitudeUserProperties.Marketplace]: Config.TARGET_DOMAIN,
  [AmplitudeUserProperties.Platform]: AmplitudeUserPlatform.App,
  [AmplitudeUserProperties.AppStoreVersion]: String(Config.MARKETING_VERSION),
  [AmplitudeUserProperties.AppNativeVersion]: String(Config.NATIVE_VERSION),
  [AmplitudeUserProperties.AppBuildVersion]: String(Config.JS_BUNDLE_VERSION),
};

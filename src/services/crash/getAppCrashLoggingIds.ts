import { Config } from '@/config/Config';

type Build = { appId: string; bundleVersion: string; app: string; platform: string };

export const makeAppCrashLoggingIds = ({ appId, bundleVersion, app, platform }: Build) => ({
  release: `${appId}@${bundleVersion}`,
  dist: `${app}-${platform}`,
});

/** What crash reports and log records call this build. */
export const getAppCrashLoggingIds = () =>
  makeAppCrashLoggingIds({
    appId: Config.APP_BUNDLE_IDENTIFIER_ANDROID,
    bundleVersion: Config.JS_BUNDLE_VERSION,
    app: Config.TARGET_DOMAIN,
    platform: 'android',
  });

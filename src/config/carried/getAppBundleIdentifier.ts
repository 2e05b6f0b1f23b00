import { Config } from '../Config';

export const getAppBundleIdentifier = () => Config.APP_BUNDLE_IDENTIFIER_ANDROID;

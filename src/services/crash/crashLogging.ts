import { Config } from '@/config/Config';
import { crashReports } from '@/platform/crashReports';
import { launchSessionId } from '@/services/logger/launchSessionId';
import { beforeSendSentryEvent } from './beforeSendSentryEvent';
import { getAppCrashLoggingIds } from './getAppCrashLoggingIds';

let isSetUp = false;

export const initCrashLogging = () => {
  crashReports.init({
    dsn: Config.SENTRY_DSN,
    environment: `${Config.TARGET_DOMAIN}-${Config.ENVIRONMENT}`,
    ...getAppCrashLoggingIds(),
    beforeSend: beforeSendSentryEvent,
    beforeBreadcrumb: beforeSendSentryEvent,
    appHangTimeoutInterval: 4000,
    sampleRate: Config.ENVIRONMENT === 'production' ? 0.3 : 1,
    tags: { buildTime: new Date(Config.BUILD_TIMESTAMP).toISOString(), sessionId: launchSessionId },
  });
  isSetUp = true;
};

/** Ends crash reporting, or sets it up again after it was ended. */
export const toggleCrashLogging = (isDisabled: boolean) => {
  const options = isSetUp ? crashReports.getOptions() : undefined;
  if (!options) return;
  if (isDisabled) {
    options.enabled = false;
    options.dsn = '';
    crashReports.close();
  } else if (options.enabled === false) {
    initCrashLogging();
  }
};

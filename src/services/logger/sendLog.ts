import { appPackageManifest } from '@/config/appPackageManifest';
import { Config } from '@/config/Config';
import type { LogExport } from '@/platform/LogExport';
import { hurryLogExport, startLogExport } from '@/platform/startLogExport';
import { getAppCrashLoggingIds } from '@/services/crash/getAppCrashLoggingIds';

export type Severity = { number: number; text: string };

let logExport: Promise<LogExport | undefined> | undefined;

const warnOfFailure = (error: unknown) => {
  console.warn('Failed to initialize OTEL:', error);
};

const makeResource = () => {
  const { TARGET_DOMAIN, ENVIRONMENT, JS_BUNDLE_VERSION, MARKETING_VERSION, NATIVE_VERSION } = Config;
  const serviceName = `${TARGET_DOMAIN}-${ENVIRONMENT}-mobile`;
  return {
    serviceName,
    'service.name': serviceName,
    service_name: 'mobile',
    packageName: appPackageManifest.name,
    serviceVersion: getAppCrashLoggingIds().release,
    appPlatform: 'android',
    appBuildVersion: JS_BUNDLE_VERSION,
    appStoreVersion: MARKETING_VERSION,
    appNativeVersion: String(NATIVE_VERSION),
    environment: ENVIRONMENT,
  };
};

/** Sets up the log export, once at the start. Without it the app runs all the same. */
export const initOtel = () => {
  try {
    const { OTEL_URL, OTEL_USER, OTEL_PASSWORD } = Config;
    if (!OTEL_URL || !OTEL_USER || !OTEL_PASSWORD) throw new Error('OTEL configuration values are missing');
    const headers = { Authorization: `Basic ${btoa(`${OTEL_USER}:${OTEL_PASSWORD}`)}` };
    logExport = startLogExport({ url: OTEL_URL, headers, resource: makeResource() }).catch((error) => {
      warnOfFailure(error);
      logExport = undefined;
      return undefined;
    });
  } catch (error) {
    warnOfFailure(error);
  }
};

/** Settles when all that was said has left. For a run that may end any moment. */
export const flushLogs = async () => {
  hurryLogExport();
  await (await logExport)?.flush();
};

export const sendLog = (severity: Severity, message: string, attributes: Record<string, unknown>) => {
  if (!logExport) {
    console.warn('OTEL not initialized, skipping log');
    return;
  }
  const record = {
    timestamp: Date.now(),
    observedTimestamp: Date.now(),
    severityNumber: severity.number,
    severityText: severity.text,
    body: message,
    attributes: { timestamp: new Date().toISOString(), ...attributes },
  };
  logExport.then((started) => started?.emit(record));
};

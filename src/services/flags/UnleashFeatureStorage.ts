import { appPackageManifest } from '@/config/appPackageManifest';
import { Config } from '@/config/Config';
import { createFlagClient, type FlagClient, type FlagContext, type FlagVariant } from '@/platform/flagClient';
import { amplitude } from '@/services/analytics/amplitude';
import { logger } from '@/services/logger/logger';
import { inTime } from '@/services/network/requestTimeLimit';
import { Experiments } from './Experiments';
import { FeatureFlags } from './FeatureFlags';
import { flagStorageProvider } from './flagStorageProvider';
import { type FlagUser, withUser } from './withUser';

/** Flag name to "true" or "false". A flag without an entry is off. */
export type FlagMap = Partial<Record<FeatureFlags, 'true' | 'false'>>;
export type ExperimentMap = Partial<Record<Experiments, FlagVariant>>;

const refreshIntervalInSeconds = 180;

/** The client refreshes nothing before its first answer, and on Android a request would wait for ever. */
const fetchInTime = async (...request: Parameters<typeof fetch>) => {
  const response = await inTime(fetch(...request));
  const { ok, status, headers } = response;
  return { ok, status, headers, json: () => inTime(response.json()) };
};

/** Owns the flag client: sets its context, turns its answers into maps and announces every change. */
export class UnleashFeatureStorage {
  static readonly EVENTS = { UPDATE: 'update' } as const;
  private static instance?: UnleashFeatureStorage;

  featureFlags: FlagMap = {};
  experiments: ExperimentMap = {};
  private listeners = new Set<() => void>();

  constructor(readonly unleash: FlagClient) {}

  on(_event: 'update', listener: () => void) {
    this.listeners.add(listener);
  }

  off(_event: 'update', listener: () => void) {
    this.listeners.delete(listener);
  }

  emit(_event: 'update') {
    for (const listener of [...this.listeners]) listener();
  }

  async startUnleash({ marketplace }: { marketplace: string }) {
    try {
      const fields = {
        marketplace,
        appVersion: appPackageManifest.version,
        nativeVersion: String(Config.NATIVE_VERSION),
        buildVersion: Config.JS_BUNDLE_VERSION,
        buildTime: new Date(Config.BUILD_TIMESTAMP).toISOString(),
        package: appPackageManifest.name,
        platform: 'android',
      };
      for (const [name, value] of Object.entries(fields)) this.unleash.setContextField(name, value);
      this.updateCurrentTime();
      this.unleash.on('error', this.recordClientError);
      this.unleash.on('initialized', this.updateFlagsAndExperiments);
      this.unleash.on('update', this.updateFlagsAndExperiments);
      // "initialized" may have come before anybody listened; offline nothing else follows it.
      if (this.unleash.getAllToggles().length > 0) this.updateFlagsAndExperiments();
      await this.unleash.start();
    } catch (error) {
      logger.recordError(error, 'UnleashInitializationError');
    }
  }

  getFeatureFlags = () => this.featureFlags;

  getExperiments = () => this.experiments;

  updateUserData(user: FlagUser) {
    const context = this.getEditableContext();
    const changed = withUser(context, user);
    if (changed !== context) this.unleash.updateContext(changed);
  }

  updateFlagsAndExperiments = () => {
    this.updateFeatureFlags();
    this.updateExperiments();
    this.emit(UnleashFeatureStorage.EVENTS.UPDATE);
  };

  updateFeatureFlags() {
    const entries = Object.values(FeatureFlags).map((name) => [name, String(this.unleash.isEnabled(name))]);
    this.featureFlags = Object.fromEntries(entries);
  }

  updateExperiments() {
    this.experiments = {};
    for (const name of Object.values(Experiments)) {
      const variant = this.unleash.getVariant(name);
      this.experiments[name] = variant;
      amplitude.trackExperiment(name, variant.name);
    }
  }

  updateCurrentTime() {
    this.unleash.setContextField('currentTime', new Date().toISOString());
  }

  /** The client fetches whenever its context changes. */
  initiateRefetch() {
    this.updateCurrentTime();
  }

  getEditableContext(): FlagContext {
    const { appName: _appName, environment: _environment, ...context } = this.unleash.getContext();
    return { ...context, properties: { ...context.properties } };
  }

  static getInstance() {
    UnleashFeatureStorage.instance ??= new UnleashFeatureStorage(
      createFlagClient({
        url: Config.UNLEASH_API_URL,
        clientKey: Config.UNLEASH_API_KEY,
        refreshInterval: refreshIntervalInSeconds,
        storageProvider: flagStorageProvider,
        fetch: fetchInTime,
      }),
    );
    return UnleashFeatureStorage.instance;
  }

  private recordClientError = (error: unknown) => {
    if (error instanceof Error) logger.recordError(error, 'UnleashError');
    else logger.logError(`[Unleash] Unknown error: ${JSON.stringify(error)}`);
  };
}

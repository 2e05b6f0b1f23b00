import type {
  AnalyticsClient,
  AnalyticsEvent,
  AnalyticsResult,
  EventOptions,
  UserProperties,
} from '@/platform/AnalyticsClient';
import { createAnalyticsClient } from '@/platform/analytics';

type ClientOptions = { apiKey?: string; instance?: AnalyticsClient; configuration?: object };
type LoadOptions = { disabled?: boolean; environment?: keyof typeof ApiKey; client?: ClientOptions };

export const ApiKey = { meridaneplatformdev: '' };

export const DefaultConfiguration = {
  plan: { version: '5', branch: 'main', source: 'mobile', versionId: '0' },
  ingestionMetadata: { sourceName: 'mobile', sourceVersion: '2.0.0' },
};

const settled = (): AnalyticsResult => ({ promise: Promise.resolve() });

/** Client of the tracking plan. Sends nothing before `load` or while disabled, and never throws. */
export class Ampli {
  private disabled = false;
  private instance?: AnalyticsClient;

  get isLoaded() {
    return this.instance !== undefined;
  }

  get client() {
    this.isInitializedAndEnabled();
    return this.instance;
  }

  isInitializedAndEnabled() {
    if (!this.instance) {
      console.error('ERROR: Ampli is not yet initialized. Have you called ampli.load() on app start?');
      return false;
    }
    return !this.disabled;
  }

  load({ disabled = false, environment, client = {} }: LoadOptions): AnalyticsResult {
    this.disabled = disabled;
    if (this.instance) {
      console.warn(
        'WARNING: Ampli is already initialized. Ampli.load() should be called once at application startup.',
      );
      return settled();
    }
    if (client.instance) {
      this.instance = client.instance;
      return settled();
    }
    const apiKey = client.apiKey ?? (environment && ApiKey[environment]);
    if (!apiKey) {
      console.error("ERROR: ampli.load() requires 'environment', 'client.apiKey', or 'client.instance'");
      return settled();
    }
    this.instance = createAnalyticsClient();
    return this.instance.init(apiKey, undefined, { ...DefaultConfiguration, ...client.configuration });
  }

  identify(userId?: string, properties?: UserProperties, options?: EventOptions): AnalyticsResult {
    return this.setUserProperties({ set: properties }, userId ? { ...options, user_id: userId } : options);
  }

  setUserProperties(...identify: Parameters<AnalyticsClient['identify']>): AnalyticsResult {
    return this.ready()?.identify(...identify) ?? settled();
  }

  track(event: AnalyticsEvent, options?: EventOptions): AnalyticsResult {
    return this.ready()?.track(event, options) ?? settled();
  }

  flush(): AnalyticsResult {
    return this.ready()?.flush() ?? settled();
  }

  private ready() {
    return this.isInitializedAndEnabled() ? this.instance : undefined;
  }
}

export const ampli = new Ampli();

export type EventProperties = Record<string, unknown>;
export type AnalyticsEvent = {
  event_type: string;
  event_properties?: EventProperties;
  user_properties?: Record<string, unknown>;
};
export type EventOptions = { user_id?: string; time?: number };
export type UserProperties = Record<string, string | number | boolean>;
export type EnrichmentPlugin = {
  name: string;
  type: 'enrichment';
  setup: (config: unknown) => Promise<void>;
  execute: <TEvent extends { user_properties?: object }>(event: TEvent) => Promise<TEvent>;
};
export type AnalyticsResult = { promise: Promise<unknown> };
export type AnalyticsClient = {
  init: (apiKey: string, userId: undefined, configuration: object) => AnalyticsResult;
  add: (plugin: EnrichmentPlugin) => AnalyticsResult;
  identify: (
    properties: { set?: UserProperties; setOnce?: UserProperties },
    options?: EventOptions,
  ) => AnalyticsResult;
  track: (event: AnalyticsEvent, options?: EventOptions) => AnalyticsResult;
  flush: () => AnalyticsResult;
};

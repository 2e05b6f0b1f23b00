import type { EnrichmentPlugin } from '@/platform/AnalyticsClient';
import { staticUserProperties } from './userProperties';

/** Stamps the build's properties onto every event. */
export class UserPropertiesEnrichmentPlugin implements EnrichmentPlugin {
  name = 'properties-plugin';
  type = 'enrichment' as const;

  async setup() {}

  async execute<TEvent extends { user_properties?: object }>(event: TEvent): Promise<TEvent> {
    const properties: { $set?: object } = event.user_properties ?? {};
    event.user_properties = { ...properties, $set: { ...properties.$set, ...staticUserProperties } };
    return event;
  }
}

import type { AnalyticsClient, EnrichmentPlugin } from './AnalyticsClient';
import { noteSent } from './sentToServices';

/** Enriches events as the service's client does, and keeps them on the page. */
export const createAnalyticsClient = (): AnalyticsClient => {
  const plugins: EnrichmentPlugin[] = [];
  const send = async (operation: string, event: object, options?: object) => {
    let enriched: { user_properties?: object } = event;
    for (const plugin of plugins) enriched = await plugin.execute(enriched);
    noteSent('analytics', operation, { ...enriched, ...options });
  };
  const done = { promise: Promise.resolve() };
  return {
    init: () => done,
    add: (plugin) => {
      plugins.push(plugin);
      return done;
    },
    identify: ({ set, setOnce }, options) => ({
      promise: send(
        'identify',
        { user_properties: { ...(set && { $set: set }), ...(setOnce && { $setOnce: setOnce }) } },
        options,
      ),
    }),
    track: (event, options) => ({ promise: send('track', event, options) }),
    flush: () => done,
  };
};

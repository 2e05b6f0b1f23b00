import type { Types } from '@amplitude/analytics-react-native';
import type { AnalyticsClient, AnalyticsResult } from './AnalyticsClient';
import { startIsOver } from './startIsOver';

/** The service's client. Its kit is loaded after the start; what is given to it before waits in order. */
export const createAnalyticsClient = (): AnalyticsClient => {
  const loaded = startIsOver()
    .then(() => import('@amplitude/analytics-react-native'))
    .then((kit) => ({ kit, client: kit.createInstance() }));
  const run = (
    use: (
      client: Types.ReactNativeClient,
      kit: typeof import('@amplitude/analytics-react-native'),
    ) => {
      promise: Promise<unknown>;
    },
  ): AnalyticsResult => ({ promise: loaded.then(({ client, kit }) => use(client, kit).promise) });
  return {
    init: (apiKey, userId, configuration) => run((client) => client.init(apiKey, userId, configuration)),
    add: (plugin) => run((client) => client.add(plugin as Types.EnrichmentPlugin)),
    identify: (properties, options) => {
      const time = Date.now();
      return run((client, kit) => {
        const identify = new kit.Identify();
        for (const [name, value] of Object.entries(properties.set ?? {})) identify.set(name, value);
        for (const [name, value] of Object.entries(properties.setOnce ?? {})) identify.setOnce(name, value);
        return client.identify(identify, { time, ...options });
      });
    },
    track: (event, options) => {
      const time = Date.now();
      return run((client) => client.track(event, undefined, { time, ...options }));
    },
    flush: () => run((client) => client.flush()),
  };
};

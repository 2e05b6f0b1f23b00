import { Config } from '@/config/Config';
import type { EventProperties, UserProperties } from '@/platform/AnalyticsClient';
import { createAnalyticsClient } from '@/platform/analytics';
import { ampli } from './ampli';
import { convertExperimentToggleToFriendlyName } from './convertExperimentToggleToFriendlyName';
import { makeTrackingPlanOperations } from './trackingPlanOperations';
import { UserPropertiesEnrichmentPlugin } from './UserPropertiesEnrichmentPlugin';
import { AmplitudeUserProperties } from './userProperties';

/** The analytics facade: one method an event of the tracking plan, and `trackEvent` for those outside it. */
export const amplitude = {
  ...makeTrackingPlanOperations(ampli),
  userId: '',
  isUserIdVerified: undefined as boolean | undefined,

  isInitializedAndEnabled: () => ampli.isInitializedAndEnabled(),

  initialize() {
    const apiKey = Config.AMPLITUDE_API_KEY;
    if (!apiKey) {
      console.info('No analytics key: events are not sent.');
      ampli.load({ disabled: true, client: { instance: createAnalyticsClient() } });
      return;
    }
    ampli.load({
      client: {
        apiKey,
        configuration: {
          appVersion: [Config.MARKETING_VERSION, Config.NATIVE_VERSION, Config.JS_BUNDLE_VERSION].join('-'),
          trackingOptions: { idfv: true },
          trackingSessionEvents: true,
          serverZone: Config.AMPLITUDE_SERVER_ZONE,
          disableCookies: true,
        },
      },
    });
    ampli.client?.add(new UserPropertiesEnrichmentPlugin());
  },

  identifyUser(id = '') {
    if (id === amplitude.userId) return;
    ampli.identify(id);
    amplitude.userId = id;
  },

  setUserVerificationStatus(isVerified?: boolean) {
    amplitude.isUserIdVerified = isVerified;
    if (amplitude.userId && isVerified !== undefined) {
      amplitude.trackUserProperty(AmplitudeUserProperties.IsUserIdVerified, String(isVerified));
    }
  },

  trackUserProperty(name: string, value: UserProperties[string]) {
    ampli.setUserProperties({ set: { [name]: value } });
  },

  trackUserPropertyOnce(name: string, value: UserProperties[string]) {
    ampli.setUserProperties({ setOnce: { [name]: value } });
  },

  trackExperiment(toggleName: string, variantName: string) {
    amplitude.trackUserProperty(convertExperimentToggleToFriendlyName(toggleName), variantName);
  },

  /** For events outside the tracking plan. */
  trackEvent: (eventType: string, properties?: EventProperties) =>
    ampli.track({ event_type: eventType, event_properties: properties }),
};

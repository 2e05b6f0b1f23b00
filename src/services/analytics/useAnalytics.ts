import { logMarketingTag } from '@/platform/marketingTags';
import { useSendAnalyticsEventMutation } from './analytics.generated';
import { GTMEventType } from './GTMEventType';
import { withoutAbsent } from './withoutAbsent';

type Payload = Record<string, unknown>;

/** The server counts views and contacts by these. */
const mirroredEvents: GTMEventType[] = [
  GTMEventType.ListingViewed,
  GTMEventType.ChatListing,
  GTMEventType.ChatDirect,
];

export const useSendAnalyticsEvent = () => {
  const [send] = useSendAnalyticsEventMutation();
  return {
    sendAnalyticsEvent: ({ type, payload }: { type: GTMEventType; payload: Payload }) =>
      send({ variables: { input: { event: type.toUpperCase(), meta: JSON.stringify(payload) } } }),
  };
};

/** Logs marketing-tag events. Callers don't wait for `track`; a failed log skips the server's copy. */
export const useAnalytics = () => {
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  return {
    track: async (type: GTMEventType, payload?: Payload): Promise<void> => {
      const parameters = withoutAbsent(payload ?? {});
      await logMarketingTag(type, parameters);
      if (payload && mirroredEvents.includes(type)) await sendAnalyticsEvent({ type, payload: parameters });
    },
  };
};

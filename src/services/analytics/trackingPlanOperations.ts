import type { AnalyticsResult, EventOptions } from '@/platform/AnalyticsClient';
import type { Ampli } from './ampli';
import type { TrackingPlanEvents } from './TrackingPlanEvents';
import { eventsWithoutProperties, eventsWithProperties } from './trackingPlan';
import { withoutAbsent } from './withoutAbsent';

type Operation<TProperties> = [TProperties] extends [undefined]
  ? (options?: EventOptions) => AnalyticsResult
  : undefined extends TProperties
    ? (properties?: TProperties, options?: EventOptions) => AnalyticsResult
    : (properties: TProperties, options?: EventOptions) => AnalyticsResult;

export type TrackingPlanOperations = {
  [TName in keyof TrackingPlanEvents]: Operation<TrackingPlanEvents[TName]>;
};

/** One operation for each event of the plan. */
export const makeTrackingPlanOperations = (ampli: Pick<Ampli, 'track'>): TrackingPlanOperations => {
  const withProperties = Object.entries(eventsWithProperties).map(([name, event_type]) => [
    name,
    (properties?: Record<string, unknown>, options?: EventOptions) =>
      ampli.track(
        { event_type, ...(properties && { event_properties: withoutAbsent(properties) }) },
        options,
      ),
  ]);
  const withoutProperties = Object.entries(eventsWithoutProperties).map(([name, event_type]) => [
    name,
    (options?: EventOptions) => ampli.track({ event_type }, options),
  ]);
  return Object.fromEntries([...withProperties, ...withoutProperties]);
};

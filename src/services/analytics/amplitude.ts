export type EventProperties = Record<string, unknown>;

/** The analytics facade: one method an event of the tracking plan, and `trackEvent` for those outside it. */
export const amplitude = {
  trackEvent: async (_name: string, _properties?: EventProperties): Promise<void> => {},
  trackUserProperty: (_name: string, _value: string | number | boolean): void => {},
};

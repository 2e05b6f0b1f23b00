/** The web site's own, in kilometres. The app's stand in `filters.distance` of a site's `marketplace.ts`. */
export const DEFAULT_DISTANCE_FILTER_VALUE_KILOMETERS = 48;
export const NATION_WIDE_DISTANCE_FILTER_VALUE_KILOMETERS = 1609;

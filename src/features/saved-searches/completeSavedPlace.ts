import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { findSearchLocationV3 } from './findSearchLocationV3';

/** A saved search names its place by address alone. Nothing when that is known no more. */
export const completeSavedPlace = async ({ location, ...filters }: ListingsFilters) => {
  if (!location) return filters;
  const place = await findSearchLocationV3(location);
  return place && { ...filters, location: location.radius ? { ...place, radius: location.radius } : place };
};

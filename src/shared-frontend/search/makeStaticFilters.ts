/*
 * Picks the named filters that hold a truthy value, so empty text and false are left out.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';

export const makeStaticFilters = (keys: readonly string[], filters: ListingsFilters): ListingsFilters =>
  Object.fromEntries(keys.filter((key) => filters[key]).map((key) => [key, filters[key]]));

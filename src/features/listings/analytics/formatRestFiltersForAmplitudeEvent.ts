import { isRecord } from '@/shared-common/filters/isRecord';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';

/** Reported under names of their own. */
const namedFilters = ['category', 'location', 'breed', 'listingType', 'price'];

/** "sellerRating" reads "Seller Rating". */
const toPropertyName = (filter: string) => {
  const words = filter.replace(/[A-Z]/g, ' $&').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

const toPropertyValue = (value: unknown) => {
  if (!isRecord(value)) return value;
  return Array.isArray(value.ages) ? value.ages : (value.integer ?? value);
};

/** One event property for each further filter of a search. */
export const formatRestFiltersForAmplitudeEvent = (filters: ListingsFilters): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(filters)
      .filter(([name, value]) => !namedFilters.includes(name) && value !== undefined && value !== null)
      .map(([name, value]) => [toPropertyName(name), toPropertyValue(value)]),
  );

import { amplitude } from '@/services/analytics/amplitude';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';
import { first } from '@/shared-frontend/search/first';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { describeListings, type FoundListings } from './describeListings';
import { formatRestFiltersForAmplitudeEvent } from './formatRestFiltersForAmplitudeEvent';

export type SearchExperiment = { name?: string | null; variant?: string | null };

const describeFilters = (filters: ListingsFilters) => {
  const { category, location, breed, listingType, price } = filters;
  const [level1, level2] = category?.split('.') ?? [];
  const breeds = Array.isArray(breed) ? breed : [];
  return {
    'Ad Category': level1,
    'Ad Location': location && mapSearchLocationV3ToText(location),
    'Ad Pet Breed': first(breed),
    'Ad Subcategory': level2,
    'Ad Type': listingType,
    'Search Distance': location?.radius,
    'Search Location Type': location?.type,
    'Search Price To': price?.lte,
    'Number of Breeds Searched': breeds.length,
    'Breeds Searched': breeds,
  };
};

/** Reports a search with what it found, then the experiments that the server counted it in. */
export const sendSearchResultsViewedAmplitudeEvent = ({
  criteria: { filters, page, sort },
  totalItems = 0,
  listings,
  experiments = [],
}: {
  criteria: ListingsSearchCriteria;
  totalItems?: number;
  listings: FoundListings;
  experiments?: readonly SearchExperiment[];
}) => {
  amplitude.searchResultsViewed({
    'Search Results Count': totalItems,
    'Search Results Sorting': sort,
    'Page Number': page,
    ...describeFilters(filters),
    ...describeListings(listings),
    ...formatRestFiltersForAmplitudeEvent(filters),
  });
  for (const { name, variant } of experiments) {
    if (name && variant) amplitude.trackExperiment(name, variant);
  }
};

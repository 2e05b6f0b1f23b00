import { amplitude } from '@/services/analytics/amplitude';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';
import { first } from '@/shared-frontend/search/first';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { describeListings, type FoundListings } from './describeListings';
import { formatRestFiltersForAmplitudeEvent } from './formatRestFiltersForAmplitudeEvent';

export type SearchExperiment = { name?: string | null; variant?: string | null };

const describeCriteria = ({ filters, page, sort }: ListingsSearchCriteria) => {
  const { category, location, breed, listingType, price } = filters;
  const [level1, level2] = category?.split('.') ?? [];
  const breeds = Array.isArray(breed) ? breed : [];
  return {
    'Search Results Sorting': sort,
    'Ad Category': level1,
    'Ad Location': location && mapSearchLocationV3ToText(location),
    'Ad Pet Breed': first(breed),
    'Ad Subcategory': level2,
    'Ad Type': listingType,
    'Search Distance': location?.radius,
    'Search Location Type': location?.type,
    'Search Price To': price?.lte,
    'Page Number': page,
    'Number of Breeds Searched': breeds.length,
    'Breeds Searched': breeds,
  };
};

/** Reports a search with what it found, then the experiments that the server counted it in. */
export const sendSearchResultsViewedAmplitudeEvent = ({
  criteria,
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
    ...describeCriteria(criteria),
    ...describeListings(listings),
    ...formatRestFiltersForAmplitudeEvent(criteria.filters),
  });
  for (const { name, variant } of experiments) {
    if (name && variant) amplitude.trackExperiment(name, variant);
  }
};

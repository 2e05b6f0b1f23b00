import type { LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { SearchLocationV3 } from '@/shared-common/schema.generated';

/** Some sites begin every search for a place in the whole country. */
export const addRadiusToLocation = (
  location: SearchLocationV3,
  { locationSearch, filters }: Pick<MarketplaceConfig, 'locationSearch' | 'filters'>,
): LocationFilterValue =>
  locationSearch.useNationwideSearch ? { ...location, radius: filters.distance.nationwideRadius } : location;

import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';

const countSet = (filters: ListingsFilters) => Object.values(filters).filter(Boolean).length;

/** What the site preselects doesn't count. Less than none when a person took some of that away. */
export const makeGetActiveFiltersCount = ({
  initialFilters,
  filters,
}: {
  initialFilters: ListingsFilters;
  filters: ListingsFilters;
}) => countSet(filters) - countSet(initialFilters);

export const getActiveListingsFiltersCount = ({
  marketplace,
  filters,
}: {
  marketplace: MarketplaceConfig;
  filters: ListingsFilters;
}) =>
  makeGetActiveFiltersCount({
    initialFilters: getInitialListingsSearchCriteria({ marketplace }).filters,
    filters,
  });

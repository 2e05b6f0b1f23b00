/*
 * Turns chosen filters into those a search holds. Filters that the site does not show are dropped
 * first, then the crossbreed switch is written out as off where it is offered and not yet set. The
 * opening search takes its filters through the same function.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { enhancePureParentFilter } from '@/shared-frontend/search/enhancePureParentFilter';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { keepOfferedFilters } from '@/shared-frontend/search/keepOfferedFilters';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';

/** Filters as a search holds them, however they were chosen. */
export const completeFilters = (filters: ListingsFilters, marketplace: MarketplaceConfig) =>
  enhancePureParentFilter({ filters: keepOfferedFilters(filters, marketplace) }, marketplace);

/** The search that the app opens with. */
export const getFirstSearch = (marketplace: MarketplaceConfig): ListingsSearchCriteria => {
  // `order` is what remains: the page and the sort, which pass through as they are.
  const { filters, ...order } = getInitialListingsSearchCriteria({ marketplace });
  return { ...order, filters: completeFilters(filters, marketplace) };
};

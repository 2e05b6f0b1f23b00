import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { filterApi } from '@/shared-frontend/search/filterApi';

/** Where the switch is offered, a search says that it is off. */
export const enhancePureParentFilter = (
  { filters }: { filters: ListingsFilters },
  marketplace: MarketplaceConfig,
): ListingsFilters =>
  filterApi.showCondition('includeMixWithPureParent', filters, marketplace)
    ? { ...filters, includeMixWithPureParent: filters.includeMixWithPureParent ?? false }
    : filters;

import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { filterApi } from '@/shared-frontend/search/filterApi';

/**
 * Writes the switch's "off" into the held filters themselves: whoever reads them next sees what was searched, and no
 * change of state repeats the search.
 */
export const enhancePureParentFilter = (
  { filters }: { filters: ListingsFilters },
  marketplace: MarketplaceConfig,
) => {
  if (filterApi.showCondition('includeMixWithPureParent', filters, marketplace))
    filters.includeMixWithPureParent ??= false;
};

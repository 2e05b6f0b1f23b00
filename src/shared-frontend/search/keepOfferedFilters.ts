import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { filterApi } from '@/shared-frontend/search/filterApi';

/** Some filters depend on others. A choice that nothing shows any more would narrow the search unseen. */
export const keepOfferedFilters = (
  filters: ListingsFilters,
  marketplace: MarketplaceConfig,
): ListingsFilters =>
  Object.fromEntries(
    Object.entries(filters).filter(([name]) => filterApi.showCondition(name, filters, marketplace)),
  );

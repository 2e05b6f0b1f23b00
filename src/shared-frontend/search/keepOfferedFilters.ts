import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { filterApi } from '@/shared-frontend/search/filterApi';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';

/** Some filters depend on others. A choice that nothing shows any more would narrow the search unseen. */
export const keepOfferedFilters = (
  criteria: ListingsSearchCriteria,
  marketplace: MarketplaceConfig,
): ListingsSearchCriteria => {
  const { filters } = criteria;
  const names = Object.keys(filters);
  const offered = names.filter((name) => filterApi.showCondition(name, filters, marketplace));
  if (offered.length === names.length) return criteria;
  return { ...criteria, filters: Object.fromEntries(offered.map((name) => [name, filters[name]])) };
};

import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { enhancePureParentFilter } from '@/shared-frontend/search/enhancePureParentFilter';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { makeListingsSearchQueryInput } from '@/shared-frontend/search/makeListingsSearchQueryInput';

type Search = {
  criteria: ListingsSearchCriteria;
  marketplace: MarketplaceConfig;
  categoriesInfo: CategoriesInfo;
  isPetListingSearchEnabled: boolean;
};

/** What a search asks the server for. The start and the screen must ask alike, or the first search is sent twice. */
export const makeSearchVariables = (search: Search) => {
  enhancePureParentFilter(search.criteria, search.marketplace);
  return { input: makeListingsSearchQueryInput(search) };
};

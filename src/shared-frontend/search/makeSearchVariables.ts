import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { ListingsSearchCriteria } from './ListingsSearchCriteria';
import { makeListingsSearchQueryInput } from './makeListingsSearchQueryInput';

type Search = {
  criteria: ListingsSearchCriteria;
  marketplace: MarketplaceConfig;
  categoriesInfo: CategoriesInfo;
  isPetListingSearchEnabled: boolean;
};

/** What a search asks the server for. The start and the screen must ask alike, or the first search is sent twice. */
export const makeSearchVariables = (search: Search) => ({ input: makeListingsSearchQueryInput(search) });

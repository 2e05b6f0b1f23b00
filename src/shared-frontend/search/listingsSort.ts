import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { type SortingInput, SortingOrder } from '@/shared-common/schema.generated';

/** Which of them a search starts with is `defaultListingsSort` in a site's `marketplace.ts`. */
export const listingsSortMap: Record<ListingsSort, SortingInput> = {
  newestFirst: { field: 'refreshedAt', order: SortingOrder.Desc },
  oldestFirst: { field: 'refreshedAt', order: SortingOrder.Asc },
  cheapestFirst: { field: 'price_value', order: SortingOrder.Asc },
  mostExpensiveFirst: { field: 'price_value', order: SortingOrder.Desc },
  distance: { field: 'searchLocation', order: SortingOrder.Asc },
  relevance: { field: 'relevance', order: SortingOrder.Desc },
};

/** Those that fit every search. */
export const listingsSortOptions = [
  { key: 'listings:fromNewest', value: ListingsSort.newestFirst },
  { key: 'listings:fromOldest', value: ListingsSort.oldestFirst },
  { key: 'listings:fromCheapest', value: ListingsSort.cheapestFirst },
  { key: 'listings:fromMostExpensive', value: ListingsSort.mostExpensiveFirst },
];

import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';

export type ListingsSearchCriteria = {
  filters: ListingsFilters;
  /** Counted from 1. */
  page: number;
  sort: ListingsSort;
};

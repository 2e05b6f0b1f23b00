import { categoriesInfo, marketplace } from '@/sites';
import { QuickFiltersRow } from './QuickFiltersRow';
import { useListingsQuickFilters } from './useListingsQuickFilters';

/** Walks the categories without opening the filters: each press searches at once. */
export const ListingsQuickFilters = () => (
  <QuickFiltersRow {...useListingsQuickFilters({ categoriesInfo, marketplace })} />
);

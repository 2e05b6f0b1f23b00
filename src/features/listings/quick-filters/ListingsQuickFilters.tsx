import { categoriesInfo, marketplace } from '@/sites';
import { QuickFiltersRow } from './QuickFiltersRow';
import { useListingsQuickFilters } from './useListingsQuickFilters';

/** Walks the categories without opening the filters: each press searches at once. */
export const ListingsQuickFilters = () => {
  const filters = useListingsQuickFilters({ categoriesInfo, marketplace });
  // Other choices are a row of their own: it begins at its start, and shows none of the last ones.
  return <QuickFiltersRow key={filters.filterOptions[0]?.value} {...filters} />;
};

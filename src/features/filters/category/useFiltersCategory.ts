/*
 * Connects the category levels to the shared search. The level isn't stored anywhere: it follows
 * from the category in the filters, which is how the screen and its header stay in step.
 */
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import type { FiltersParams } from '../FiltersParams';
import type { CategoryFilterOption } from '../model/FilterViewModel';
import { findCategoryLevel } from './categoryLevels';
import { filtersOfCategory } from './filtersOfCategory';

/** The walk through the levels of categories, for the category screen and its header. */
export const useFiltersCategory = () => {
  const { options = [] } = useUnwrapParams<FiltersParams['Category']>();
  const { filters, staticFilters, resetFilters } = useListingsSearchCriteria();
  // Missing params give an empty list of options, and with it no categories and a back button that
  // closes.
  const { categories, shouldCloseOnBack } = findCategoryLevel(options, filters.category);
  return {
    categories,
    shouldCloseOnBack,
    // The static filters are spread last, so they win over what the new category brings.
    onCategoryChange: ({ value }: CategoryFilterOption) =>
      resetFilters({
        ...filtersOfCategory(value, filters.listingType, { marketplace, categoriesInfo }),
        ...staticFilters,
      }),
    // Goes to the site's initial filters in one step, also from accessories.horseEquipment, since
    // its neighbours are already the list on show.
    goUp: () =>
      resetFilters({ ...getInitialListingsSearchCriteria({ marketplace }).filters, ...staticFilters }),
  };
};

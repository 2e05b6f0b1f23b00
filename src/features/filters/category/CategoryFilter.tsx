/*
 * Draws the category row of the panel: the chosen category's name, a press that opens the category
 * screen, and a way to clear it. It reads the choice from the shared search and hands the options
 * on as route params.
 */
import { FILTER_ROUTE } from '@/navigation/routes';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { CategoryViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { Selection } from '../rows/Selection';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { findCategoryLevel } from './categoryLevels';

/** Nothing where the site has a single category. */
export const CategoryFilter = ({ options }: Pick<CategoryViewModel, 'options'>) => {
  const { filters, staticFilters, resetFilters } = useListingsSearchCriteria();
  const { open } = useFiltersNavigation();
  const { category } = filters;
  // The filters a fresh search of this site starts with. They decide whether clearing is offered,
  // and clearing goes back to them with the static filters laid on top.
  const initial = getInitialListingsSearchCriteria({ marketplace }).filters;
  // The list is empty when the site has one category with at most one below it, so there is
  // nothing to choose.
  if (!findCategoryLevel(options, category).categories.length) return null;

  return (
    <FilterRow testID="filters-categories">
      <Selection
        placeholder={t('listings:categories')}
        selection={category && t(makeCategoryKey(category))}
        onSelectionPress={() => open(FILTER_ROUTE.Category, { options })}
        // The category that every search of the site starts with can't be taken away.
        onClearPress={
          isSameValue(category, initial.category)
            ? undefined
            : () => resetFilters({ ...initial, ...staticFilters })
        }
      />
    </FilterRow>
  );
};

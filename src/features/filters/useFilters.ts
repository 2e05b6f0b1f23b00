/*
 * Builds the list of filters for the current search and tells, by name, whether a filter is
 * cleared and how to clear it. The same `search` object feeds the location query and the list, so
 * both work from the same criteria, flag and site.
 */
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import { findPreselectedActiveCategories } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { useSearchLocationOptionsQuery } from './location/useSearchLocationOptionsQuery';
import { makeListingsFiltersList } from './model/makeListingsFiltersList';

/** What the panel shows for the current search. */
export const useFilters = () => {
  const { filters, sort, page, setFilter } = useListingsSearchCriteria();
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const criteria = { filters, sort, page };
  const search = { criteria, marketplace, categoriesInfo, isPetListingSearchEnabled };
  const { locationOptions } = useSearchLocationOptionsQuery({
    isPetListingSearchEnabled,
    filters,
    searchInput: makeSearchVariables(search).input,
  });

  // Both `isCleared` and `onClear` rely on this, so a filter that has just been cleared also
  // counts as cleared. The value is `undefined` except for a fixed `listingType`, which falls back
  // to the default of the chosen category.
  const findClearedValue = (name: string) => {
    // Where there is one kind of pet, a search always is for one type of advert.
    const isFixed = name === 'listingType' && findPreselectedActiveCategories({ marketplace }).categoryLevel2;
    const { category } = filters;
    return isFixed ? findDefaultListingTypeByCategory({ categoriesInfo, category }) : undefined;
  };

  return {
    filtersList: makeListingsFiltersList({ ...search, locationOptions, translate: t }),
    // The comparison is strict: an empty array, for example, is not `undefined` and counts as set.
    isCleared: (name: string) => filters[name] === findClearedValue(name),
    onClear: (name: string) => setFilter(name, findClearedValue(name)),
  };
};

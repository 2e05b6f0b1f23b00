import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import { enhancePureParentFilter } from '@/shared-frontend/search/enhancePureParentFilter';
import { findPreselectedActiveCategories } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { makeListingsSearchQueryInput } from '@/shared-frontend/search/makeListingsSearchQueryInput';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { useSearchLocationOptionsQuery } from './location/useSearchLocationOptionsQuery';
import { makeListingsFiltersList } from './model/makeListingsFiltersList';

const makeSearchInput = (criteria: ListingsSearchCriteria, isPetListingSearchEnabled: boolean) => {
  enhancePureParentFilter(criteria, marketplace);
  return makeListingsSearchQueryInput({ criteria, marketplace, categoriesInfo, isPetListingSearchEnabled });
};

/** What the panel shows for the current search. */
export const useFilters = () => {
  const { filters, sort, page, setFilter } = useListingsSearchCriteria();
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const criteria = { filters, sort, page };
  const { locationOptions } = useSearchLocationOptionsQuery({
    isPetListingSearchEnabled,
    filters,
    searchInput: makeSearchInput(criteria, isPetListingSearchEnabled),
  });

  const findClearedValue = (name: string) => {
    // Where there is one kind of pet, a search always is for one type of advert.
    const isFixed = name === 'listingType' && findPreselectedActiveCategories({ marketplace }).categoryLevel2;
    const { category } = filters;
    return isFixed ? findDefaultListingTypeByCategory({ categoriesInfo, category }) : undefined;
  };

  return {
    filtersList: makeListingsFiltersList({
      criteria,
      categoriesInfo,
      marketplace,
      locationOptions,
      translate: t,
      isPetListingSearchEnabled,
    }),
    isCleared: (name: string) => filters[name] === findClearedValue(name),
    onClear: (name: string) => setFilter(name, findClearedValue(name)),
  };
};

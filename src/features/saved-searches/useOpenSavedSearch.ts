import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { LISTINGS_ROUTE, ROOT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo } from '@/sites';
import { completeSavedPlace } from './completeSavedPlace';
import { listingsSaveSearchQueryToFilters } from './listingsSaveSearchQueryToFilters';
import type { SavedSearchFragment } from './savedSearches.generated';

/** Runs a saved search in the search tab. */
export const useOpenSavedSearch = () => {
  const navigation = useNavigation();
  const { resetFilters } = useListingsSearchCriteria();
  const { errorNotification } = useNotification();
  const lastPressed = useRef<string>(undefined);

  return async ({ id, filters: saved, petFilters }: SavedSearchFragment) => {
    lastPressed.current = id;
    const query = { ...saved, ...petFilters };
    const filters = await completeSavedPlace(
      listingsSaveSearchQueryToFilters({ query, categoriesInfo }).filters,
    );
    // Another search was pressed meanwhile, or the list was left.
    if (lastPressed.current !== id || !navigation.isFocused()) return;
    if (!filters) return errorNotification('common:unknownErrorMobile');
    resetFilters(filters);
    navigation.navigate(
      ROOT_ROUTE.MainApp,
      { screen: TAB_ROUTE.Listings, params: { screen: LISTINGS_ROUTE.ListingsAll, pop: true } },
      { pop: true },
    );
  };
};

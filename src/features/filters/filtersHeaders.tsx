/*
 * Defines the header options for the screens of the filter panel. The select header is the base
 * that the location and category headers spread and then add to, while the main header has its own
 * clear button.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo } from '@/sites';
import { type Translate, t } from '@/translations/i18n';
import { FiltersCategoryHeaderLeft } from './category/FiltersCategoryHeaderLeft';
import { FilterSelectHeaderRight } from './FilterSelectHeaderRight';
import { announceClearing } from './inputs/clearing';

/** Clears all but what kind of advert is searched for. */
const FiltersHeaderRight = () => {
  const { filters, resetFilters } = useListingsSearchCriteria();
  // The type falls back to the category's default, so a search that never set one still gets one
  // after clearing.
  const { category, listingType = findDefaultListingTypeByCategory({ categoriesInfo, category }) } = filters;
  // The fields are told first, so that they drop text still waiting for its typing pause.
  // Otherwise that text could be written back after the reset. Without a category nothing is kept.
  const clear = () => {
    announceClearing();
    resetFilters(category ? { category, listingType } : {});
  };
  return <BaseLink role="button" className="px-100" text={capitalize(t('common:clear'))} onPress={clear} />;
};

/**
 * Holds no title: the stack adds the one from the route params, and the headers below add a
 * translated one.
 */
export const filterSelectHeader: NativeStackNavigationOptions = {
  headerLeft: () => <NavigationBackButton />,
  headerRight: () => <FilterSelectHeaderRight />,
};

export const filtersHeader = (translate: Translate): NativeStackNavigationOptions => ({
  title: capitalize(translate('common:filters')),
  headerLeft: () => <NavigationBackButton />,
  headerRight: () => <FiltersHeaderRight />,
});

export const filtersLocationHeader = (translate: Translate): NativeStackNavigationOptions => ({
  ...filterSelectHeader,
  title: translate('common:location'),
});

/**
 * headerLeft has to come after the spread to replace the plain back button.
 */
export const filtersCategoryHeader = (translate: Translate): NativeStackNavigationOptions => ({
  ...filterSelectHeader,
  title: translate('filters:category'),
  headerLeft: () => <FiltersCategoryHeaderLeft />,
});

/*
 * Computes the values of the search form without touching the form itself. The defaults join the
 * current search with what the site preselects, and the wizard starts from their category part, or
 * from nothing when there is no main category. The two change functions take the held values and
 * return the next ones, clearing whatever depended on the category that was replaced.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import { getDefaultListingType } from '@/shared-common/filters/getDefaultListingType';
import type { ListingsFilters, LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';
import { findPreselectedActiveCategories } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import type { WizardDefaultValue } from './wizardState';

/**
 * The first three choices come from the wizard; the fields added here are held by the form alone.
 */
export type WizardFormValues = WizardDefaultValue & {
  listingType?: string;
  location?: LocationFilterValue;
  keyword?: string;
};

type Site = { categoriesInfo: CategoriesInfo; marketplace: MarketplaceConfig };

/** The categories of the current search, completed by what the site leaves no choice in. */
export const makeWizardFormDefaults = (
  { category, listingType }: Pick<ListingsFilters, 'category' | 'listingType'>,
  { categoriesInfo, marketplace }: Site,
): WizardFormValues => {
  // The current search goes before the preselection, level by level, so the site's choice only
  // fills a level that the search leaves open.
  const current = findCategoryLevels(category);
  const preselected = findPreselectedActiveCategories({ marketplace });
  const categoryLevel1 = current.categoryLevel1 ?? preselected.categoryLevel1;
  return {
    categoryLevel1,
    categoryLevel2: current.categoryLevel2 ?? preselected.categoryLevel2,
    listingType:
      listingType ?? findDefaultListingTypeByCategory({ categoriesInfo, category: categoryLevel1 }),
  };
};

/** Where the wizard starts. */
export const createListingFiltersWizardDefaultValue = ({
  categoryLevel1,
  categoryLevel2,
  mainAttribute,
}: WizardFormValues): WizardDefaultValue | undefined =>
  categoryLevel1 ? { categoryLevel1, categoryLevel2, mainAttribute } : undefined;

/** Each category brings its own listing type, and takes what was chosen below the last one. */
export const changeCategoryLevel1 = (
  values: WizardFormValues,
  category: string | undefined,
  { categoriesInfo, defaults }: Pick<Site, 'categoriesInfo'> & { defaults: WizardFormValues },
): WizardFormValues => {
  // Returning the same values keeps the lower choices. The wizard reports its whole value after
  // each action, so an unchanged main category comes by often and must not clear the kind below
  // it.
  if (category === values.categoryLevel1) return values;
  const listingType =
    category === defaults.categoryLevel1
      ? defaults.listingType
      : findDefaultListingTypeByCategory({ categoriesInfo, category });
  return {
    ...values,
    categoryLevel1: category,
    categoryLevel2: undefined,
    mainAttribute: undefined,
    listingType: values.categoryLevel2 ? undefined : listingType,
  };
};

/**
 * A new kind drops the attribute, which belonged to the old one: from pets, dogs, beagle a change
 * to cats gives pets, cats and no attribute. The listing type is looked up anew for the kind,
 * while the same kind returns the values untouched.
 */
export const changeCategoryLevel2 = (
  values: WizardFormValues,
  category: string | undefined,
  marketplace: MarketplaceConfig,
): WizardFormValues =>
  category === values.categoryLevel2
    ? values
    : {
        ...values,
        categoryLevel2: category,
        mainAttribute: undefined,
        listingType: getDefaultListingType(marketplace, category),
      };

/*
 * Puts together the filters of the panel for the current search. A fixed sequence of names comes
 * first, followed by the remaining attributes of the chosen category; each name is turned into a
 * view model, and those that don't apply are dropped at the end. The fixed names can therefore be
 * listed without regard to category or site.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import {
  findCategoryAttributes,
  findCategoryMainAttribute,
} from '@/shared-common/catalogue/findCategoryAttributes';
import { isSupportFilterAttributeOption } from '@/shared-common/filters/supportFilter';
import { filterApi } from '@/shared-frontend/search/filterApi';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { type FilterContext, makeFilter } from './makeFilter';

/** The filters of what is special about the chosen category, in the catalogue's order. */
export const makeCategoryAttributesFilters = (context: FilterContext) => {
  const { category } = context.filters;
  // The main attribute, the listing type and the support options have their places in the fixed
  // sequence, so they would appear twice if they were kept here.
  return findCategoryAttributes(context.categoriesInfo, category)
    .filter(
      ({ name, filterable, isMainAttribute }) =>
        filterable &&
        !isMainAttribute &&
        name !== Attribute.listingType &&
        !isSupportFilterAttributeOption(name, category),
    )
    .map(({ name }) => makeFilter(name, context));
};

/** What the panel offers for the current search, from top to bottom. */
export const makeListingsFiltersList = ({
  criteria: { filters },
  isPetListingSearchEnabled,
  ...site
}: Omit<FilterContext, 'filters'> & {
  criteria: ListingsSearchCriteria;
  isPetListingSearchEnabled: boolean;
}) => {
  const context: FilterContext = { ...site, filters };
  // The main attribute differs by category and stands before the location: mainCategory for
  // horses, sub-category for horse equipment.
  const mainAttribute = findCategoryMainAttribute(site.categoriesInfo, filters.category);
  const names = [
    'category',
    'listingType',
    'includeMixWithPureParent',
    ...(mainAttribute ? [mainAttribute.name] : []),
    'location',
    'transportation',
    'keyword',
    'sellerRating',
    'price',
    'support',
    ...(isPetListingSearchEnabled ? ['petStatus'] : []),
  ];
  // Undefined entries have to go first, because the next step reads the name of each filter.
  return [...names.map((name) => makeFilter(name, context)), ...makeCategoryAttributesFilters(context)]
    .filter((filter) => filter !== undefined)
    .filter(({ name }) => filterApi.showCondition(name, filters, site.marketplace));
};

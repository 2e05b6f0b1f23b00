import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import {
  findDefaultListingTypeByCategory,
  makeAttributeOptions,
} from '@/shared-common/catalogue/makeAttributeOptions';
import type { KeyedOption } from '@/shared-common/filters/FilterDefinition';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { makeActiveCategoriesLevel1, makeCategoriesLevel2 } from '@/shared-common/filters/makeCategories';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

export type QuickFilters = {
  /** The filter that the chips write. */
  filterName: 'category' | 'listingType';
  filterOptions: KeyedOption[];
  filterValue?: string;
  shouldHaveBackBtn: boolean;
  parentFilterName: 'category';
  parentFilterValue?: string;
};

type Site = { categoriesInfo: CategoriesInfo; marketplace: MarketplaceConfig };

/** A category with one kind of thing in it leaves nothing to choose: that kind stands for it. */
export const findOnlySubcategory = ({ subcategories }: MarketplaceConfig, category = '') => {
  const [only, ...others] = subcategories[category] ?? [];
  return others.length === 0 ? only : undefined;
};

const makeListingTypes = (category: string, { categoriesInfo, marketplace }: Site) => {
  const [level1] = category.split('.');
  const options = makeAttributeOptions({
    attributeName: Attribute.listingType,
    category: level1,
    categoriesInfo,
  });
  const allowed = marketplace.listingTypesByCategory[category] ?? [];
  return allowed.length > 0 ? options.filter(({ value }) => allowed.includes(value)) : options;
};

/** The next choice on the way from a category over its kinds to the listing types. */
export const makeQuickFilters = (
  { category, listingType }: Pick<ListingsFilters, 'category' | 'listingType'>,
  site: Site,
): QuickFilters => {
  const { categoriesInfo, marketplace } = site;
  const [level1, level2] = category?.split('.') ?? [];
  const parent = { parentFilterName: 'category', parentFilterValue: level2 && level1 } as const;
  const categories = makeActiveCategoriesLevel1({ marketplace });
  const kinds = level1
    ? makeCategoriesLevel2({ subcategories: marketplace.subcategories, categoryLevel1: level1 })
    : [];
  const listingTypes = category && level2 ? makeListingTypes(category, site) : [];

  if (listingTypes.length > 0) {
    return {
      ...parent,
      filterName: 'listingType',
      filterOptions: listingTypes,
      filterValue: listingType ?? findDefaultListingTypeByCategory({ categoriesInfo, category }),
      shouldHaveBackBtn: marketplace.categories.length > 1 || kinds.length > 1,
    };
  }
  return kinds.length > 0
    ? {
        ...parent,
        filterName: 'category',
        filterOptions: kinds,
        filterValue: category,
        shouldHaveBackBtn: categories.length > 1,
      }
    : { ...parent, filterName: 'category', filterOptions: categories, shouldHaveBackBtn: false };
};

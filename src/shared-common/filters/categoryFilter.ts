import { PetsListingType } from '@/shared-common/enums/PetsListingType';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import {
  type CategoryOption,
  type FilterDefinition,
  FilterRenderAs,
} from '@/shared-common/filters/FilterDefinition';
import { makeActiveCategoriesLevel1, makeCategoriesLevel2 } from '@/shared-common/filters/makeCategories';
import { makeSearchUrlCategoryTranslation } from '@/shared-common/urls/searchUrlWords';
import { slugifyWithCache } from '@/shared-common/urls/slugify';

/** Dogs and cats for sale have words of their own: puppies and kittens. */
export const shouldUseCustomCategoryTranslation = (category?: string, listingType?: string) =>
  (category === PetsSubcategory.Dogs || category === PetsSubcategory.Cats) &&
  listingType === PetsListingType.ForSale;

export const category = {
  name: 'category',
  renderAs: FilterRenderAs.Category,
  title: 'filters:category',

  makeOptions: ({ category: selected, listingType, marketplace }): CategoryOption[] =>
    makeActiveCategoriesLevel1({ marketplace }).map((level1) => {
      const level2 = makeCategoriesLevel2({
        subcategories: marketplace.subcategories,
        categoryLevel1: level1.value,
      });
      const [only] = level2;
      if (only && level2.length === 1) return only;

      const holdsSelection = selected?.split('.')[0] === level1.value;
      const isOffered = (subcategory: string) =>
        !holdsSelection ||
        !listingType ||
        marketplace.listingTypesByCategory[subcategory]?.includes(listingType) === true;
      return { ...level1, options: level2.filter(({ value }) => isOffered(value)) };
    }),

  transformFilterToUrl: (value, translate, { listingType }) => {
    if (typeof value !== 'string' || !value) return undefined;
    return shouldUseCustomCategoryTranslation(value, listingType)
      ? slugifyWithCache(translate(`routing:search.listings.${value}.forSale`))
      : makeSearchUrlCategoryTranslation(translate, value);
  },
} satisfies FilterDefinition;

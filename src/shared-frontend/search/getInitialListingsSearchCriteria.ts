/*
 * Works out the criteria that a site opens with. A level of categories with a single entry counts
 * as chosen, the narrowest such category picks the default listing type, and the sort comes from
 * the site's config.
 */
import { definedEntries } from '@/shared-common/filters/definedEntry';
import { getDefaultListingType } from '@/shared-common/filters/getDefaultListingType';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';

type Offer = Pick<MarketplaceConfig, 'categories' | 'activeCategories' | 'subcategories'>;

/**
 * Two entries leave a choice open and give undefined, as does an empty or absent list.
 */
const onlyEntry = <T>(list: readonly T[] = []) => (list.length === 1 ? list[0] : undefined);

/** What needs no choice, since the site offers nothing else at that level. */
export const findPreselectedActiveCategories = ({
  marketplace: { categories, activeCategories = categories, subcategories },
  baseCategory,
}: {
  marketplace: Offer;
  baseCategory?: string;
}) => {
  // With `activeCategories` ['pets'] and `subcategories.pets` ['pets.dogs'], both levels are
  // found. A `baseCategory` with a sole subcategory goes before the sole category.
  const categoryLevel1 = onlyEntry(activeCategories);
  const onlySubcategory = (category?: string) => (category ? onlyEntry(subcategories[category]) : undefined);
  return { categoryLevel1, categoryLevel2: onlySubcategory(baseCategory) ?? onlySubcategory(categoryLevel1) };
};

/** Where every search of the site starts, and what clearing it goes back to. */
export const getInitialListingsSearchCriteria = ({
  marketplace,
}: {
  marketplace: Offer & Pick<MarketplaceConfig, 'listingTypesByCategory' | 'defaultListingsSort'>;
}): ListingsSearchCriteria => {
  const { categoryLevel1, categoryLevel2 } = findPreselectedActiveCategories({ marketplace });
  // The narrower level wins, since the search holds one category.
  const category = categoryLevel2 ?? categoryLevel1;
  const listingType = getDefaultListingType(marketplace, category);
  return {
    filters: definedEntries({ category, listingType }),
    page: 1,
    sort: marketplace.defaultListingsSort,
  };
};

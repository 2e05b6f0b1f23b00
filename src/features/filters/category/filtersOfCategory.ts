/*
 * Makes the filters for a search that moves to another category. The result holds the category and
 * the type of advert alone, so price, keyword and the rest are dropped when it replaces the old
 * filters.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findDefaultListingTypeByCategory } from '@/shared-common/catalogue/makeAttributeOptions';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';

type Site = {
  marketplace: Pick<MarketplaceConfig, 'listingTypesByCategory'>;
  categoriesInfo: CategoriesInfo;
};

/** A new search in another category. The type of advert stays where the category has it too. */
export const filtersOfCategory = (
  category: string,
  listingType: string | undefined,
  { marketplace: { listingTypesByCategory }, categoriesInfo }: Site,
): ListingsFilters => {
  const { categoryLevel1 = category } = findCategoryLevels(category);
  // A category's own list comes first, then that of its top category: without an entry for
  // pets.cats, the one for pets counts.
  const offered = listingTypesByCategory[category] ?? listingTypesByCategory[categoryLevel1];
  // No earlier type, or one that isn't offered, gives way to the category's default.
  const isKept = listingType !== undefined && offered?.includes(listingType);
  return {
    category,
    listingType: isKept ? listingType : findDefaultListingTypeByCategory({ categoriesInfo, category }),
  };
};

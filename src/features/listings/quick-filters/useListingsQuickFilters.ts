import { useEffect, useEffectEvent } from 'react';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { findOnlySubcategory, makeQuickFilters } from './makeQuickFilters';

type Site = { categoriesInfo: CategoriesInfo; marketplace: MarketplaceConfig };

/** The row of chips for the current search. */
export const useListingsQuickFilters = (site: Site) => {
  const {
    filters: { category, listingType },
    setFilter,
  } = useListingsSearchCriteria();
  const onlySubcategory = findOnlySubcategory(site.marketplace, category);

  const descend = useEffectEvent((subcategory: string) => setFilter('category', subcategory));
  useEffect(() => {
    if (onlySubcategory) descend(onlySubcategory);
  }, [onlySubcategory]);

  return makeQuickFilters({ category: onlySubcategory ?? category, listingType }, site);
};

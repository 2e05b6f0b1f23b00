import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import {
  type ArticlesSearch,
  createArticlesSearchUrl,
  makeArticlesSearchUrlPlaceholdersTranslations,
  makeArticlesSearchUrlTranslations,
} from './articlesSearchUrl';
import {
  type BreedersFilters,
  createBreedersSearchUrl,
  makeBreedersSearchUrlTranslations,
} from './breedersSearchUrl';
import { createListingsSearchUrl, makeListingsSearchUrlTranslations } from './listingsSearchUrl';
import type { SearchUrl } from './searchUrl';

export const generateListingsSearchLink =
  (categoriesInfo: CategoriesInfo, marketplace: MarketplaceConfig) =>
  (
    translate: Translate,
    filters: ListingsFilters = {},
    sort?: ListingsSort | null,
    page?: number | null,
    isRelevanceSortingEnabled?: boolean,
  ): SearchUrl => {
    const search = { categoriesInfo, marketplace, translate, filters, sort, page, isRelevanceSortingEnabled };
    return createListingsSearchUrl(makeListingsSearchUrlTranslations(search), translate);
  };

export const generateBreedersSearchLink =
  (basePath: string) =>
  (translate: Translate, filters: BreedersFilters = {}, page?: number | null): SearchUrl =>
    createBreedersSearchUrl(
      makeBreedersSearchUrlTranslations({ filters, page, translate }),
      translate,
      basePath,
    );

export const generateArticlesSearchLink =
  (basePath: string) =>
  (translate: Translate, search: ArticlesSearch): SearchUrl =>
    createArticlesSearchUrl(
      makeArticlesSearchUrlTranslations({ ...search, translate }),
      makeArticlesSearchUrlPlaceholdersTranslations(translate),
      basePath,
    );

import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { FilterUrlPart } from '@/shared-common/filters/FilterDefinition';
import { filtersDefinitions } from '@/shared-common/filters/filtersDefinitions';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { InvalidRange } from '@/shared-common/filters/ranges';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import { createSearchUrlQueryParams, findOnly, makeSearchUrlPage, type SearchUrl } from './searchUrl';
import { makeSearchUrlPlaceholderTranslation, makeSearchUrlQueryKeyTranslation } from './searchUrlWords';
import { removeDiacritics, slugifyWithCache } from './slugify';

type UrlParts = Readonly<Record<string, unknown>>;

type Search = {
  categoriesInfo: CategoriesInfo;
  marketplace: MarketplaceConfig;
  translate: Translate;
  filters: ListingsFilters;
  page?: number | null;
  sort?: ListingsSort | null;
  isRelevanceSortingEnabled?: boolean;
};

const filtersInPath = ['category', 'listingType', 'location'];
const pathParts = [...filtersInPath, 'mainAttribute'];

const isOneOption = (value: unknown) =>
  value === undefined || typeof value === 'string' || (Array.isArray(value) && value.length === 1);

/** A category is searched with the first of its listing types, unless another is chosen. */
const withListingType = (filters: ListingsFilters, { listingTypesByCategory }: MarketplaceConfig) =>
  filters.category && !filters.listingType
    ? { ...filters, listingType: listingTypesByCategory[filters.category]?.[0] }
    : filters;

/** Saved searches made elsewhere hold ranges that this app doesn't offer: they are left out. */
const skipInvalidRange = (makePart: () => FilterUrlPart): FilterUrlPart => {
  try {
    return makePart();
  } catch (error) {
    if (error instanceof InvalidRange) return undefined;
    throw error;
  }
};

/** The search in the words of its address: what stands in the path under fixed names, the rest under query keys. */
export const makeListingsSearchUrlTranslations = ({
  categoriesInfo,
  marketplace,
  translate,
  page,
  sort,
  isRelevanceSortingEnabled = false,
  ...search
}: Search): UrlParts => {
  const filters = withListingType(search.filters, marketplace);
  const mainAttribute = findCategoryMainAttribute(categoriesInfo, filters.category)?.name;
  const defaultSort = isRelevanceSortingEnabled ? ListingsSort.relevance : marketplace.defaultListingsSort;
  const queryKey = (name: string) => makeSearchUrlQueryKeyTranslation(translate, name);

  const parts: Record<string, unknown> = {
    [queryKey('page')]: makeSearchUrlPage(page),
    [queryKey('sort')]:
      sort && sort !== defaultSort ? slugifyWithCache(translate(`routing:sort.${sort}`)) : undefined,
  };
  for (const [name, value] of Object.entries(filters)) {
    const definition = filtersDefinitions[name];
    if (!definition) continue;
    const part = skipInvalidRange(() =>
      definition.transformFilterToUrl(value, translate, filters, marketplace),
    );
    if (isRecord(part)) Object.assign(parts, part);
    else if (name === mainAttribute && isOneOption(value)) parts.mainAttribute = part;
    else parts[filtersInPath.includes(name) ? name : queryKey(name)] = part;
  }
  return parts;
};

export const createListingsSearchUrl = (parts: UrlParts, translate: Translate): SearchUrl => {
  const { listingType, category, mainAttribute, location } = parts;
  const placeholder = (name: 'all' | 'nearMe') => makeSearchUrlPlaceholderTranslation(translate, name);
  const segments = pathParts.some((name) => parts[name])
    ? [
        listingType || placeholder('all'),
        category || placeholder('all'),
        findOnly(mainAttribute) || (location && placeholder('nearMe')),
        location,
      ].filter(Boolean)
    : [removeDiacritics(translate('routing:search.listings.base'))];
  return { pathname: `/${segments.join('/')}/`, query: createSearchUrlQueryParams(parts, pathParts) };
};

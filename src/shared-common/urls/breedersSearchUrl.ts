/*
 * Turns breeder filters into an address: translated parts first, then a path of category, breed
 * and location with the rest as query. The name a part is stored under decides where it ends up,
 * so both steps must agree on "category", "attribute" and "location".
 */
import { location as locationFilter } from '@/shared-common/filters/locationFilter';
import type { Translate } from '@/shared-common/Translate';
import { createSearchUrlQueryParams, findOnly, makeSearchUrlPage, type SearchUrl } from './searchUrl';
import {
  makeSearchUrlAttributeOptionTranslation,
  makeSearchUrlCategoryTranslation,
  makeSearchUrlPlaceholderTranslation,
  makeSearchUrlQueryKeyTranslation,
} from './searchUrlWords';

type UrlParts = Readonly<Record<string, unknown>>;

export type BreedersFilters = {
  category?: string;
  breed?: string | readonly string[];
  location?: unknown;
  keyword?: string;
};

export const makeBreedersSearchUrlTranslations = ({
  filters: { category, breed, location, keyword },
  page,
  translate,
}: {
  filters: BreedersFilters;
  page?: number | null;
  translate: Translate;
}): UrlParts => {
  // Query names are translated too, so the keys of the returned parts vary with the language.
  const queryKey = (name: string) => makeSearchUrlQueryKeyTranslation(translate, name);
  const toSlug = (option: string) => makeSearchUrlAttributeOptionTranslation(translate, option);
  const slugs = typeof breed === 'string' ? toSlug(breed) : breed?.map(toSlug);
  // Two or more breeds are stored under the translated "breed" key, which the path doesn't read; a
  // single breed, or a list of one, is stored as "attribute" and can take its place in the path.
  // An empty keyword adds no key at all.
  return {
    category: makeSearchUrlCategoryTranslation(translate, category),
    [Array.isArray(slugs) && slugs.length > 1 ? queryKey('breed') : 'attribute']: slugs,
    ...locationFilter.transformFilterToUrl(location, translate),
    [queryKey('page')]: makeSearchUrlPage(page),
    ...(keyword && { [queryKey('keyword')]: keyword }),
  };
};

/**
 * The category segment is always filled. A location without a single breed gets the "local" word
 * before it, which keeps the location third; with neither, the path ends after the category.
 */
export const createBreedersSearchUrlStaticPath = (
  { category, attribute, location }: UrlParts,
  translate: Translate,
): unknown[] => [
  category || makeSearchUrlPlaceholderTranslation(translate, 'all'),
  ...[
    findOnly(attribute) || (location && makeSearchUrlPlaceholderTranslation(translate, 'local')),
    location,
  ].filter(Boolean),
];

export const createBreedersSearchUrl = (
  parts: UrlParts,
  translate: Translate,
  basePath: string,
): SearchUrl => ({
  pathname: `${basePath}${createBreedersSearchUrlStaticPath(parts, translate).join('/')}/`,
  query: createSearchUrlQueryParams(parts, ['category', 'attribute', 'location']),
});

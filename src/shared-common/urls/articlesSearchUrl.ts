/*
 * Turns an article search into an address, in two steps that callers run in order: the search
 * values become translated parts, then the parts become a path and a query. Category, topic and
 * page go into the path, and the search text is left for the query. The placeholder words are made
 * apart from the parts and handed to the second step.
 */
import { ExcludeFalsy } from '@/shared-common/ExcludeFalsy';
import type { Translate } from '@/shared-common/Translate';
import { createSearchUrlQueryParams, type SearchUrl } from './searchUrl';
import { slugify } from './slugify';

type ArticlesUrlParts = { category?: string; topic?: string; page?: string; query?: string };
type Placeholders = { category: string; topic: string };

export type ArticlesSearch = {
  category?: string | null;
  topic?: string | null;
  page?: number | null;
  searchQuery?: string;
};

export const makeArticlesSearchUrlPlaceholdersTranslations = (translate: Translate): Placeholders => {
  const all = slugify(translate('routing:all'));
  return { category: all, topic: all };
};

/**
 * Page 2 gives the translated word and "-2"; page 1, 0, null or undefined gives undefined, so the
 * first page adds no segment.
 */
export const makeArticlesSearchUrlPageTranslation = (translate: Translate, page?: number | null) =>
  page && page > 1 ? `${slugify(translate('routing:page'))}-${page}` : undefined;

export const makeArticlesSearchUrlTranslations = ({
  category,
  topic,
  page,
  searchQuery,
  translate,
}: ArticlesSearch & { translate: Translate }): ArticlesUrlParts => ({
  category: category ?? undefined,
  topic: topic ?? undefined,
  page: makeArticlesSearchUrlPageTranslation(translate, page),
  query: searchQuery,
});

/**
 * Placeholders hold the positions: category "dogs" with "page-2" and the placeholder "all" gives
 * dogs, all, page-2. Without a page, a missing topic is dropped.
 */
export const createArticlesSearchUrlStaticPath = (
  { category, topic, page }: ArticlesUrlParts,
  placeholders: Placeholders,
): string[] =>
  [category || placeholders.category, topic || (page && placeholders.topic), page].filter(ExcludeFalsy);

export const createArticlesSearchUrlQueryParams = createSearchUrlQueryParams;

export const createArticlesSearchUrl = (
  parts: ArticlesUrlParts,
  placeholders: Placeholders,
  basePath: string,
): SearchUrl => {
  const { category, topic, page } = parts;
  // A page alone skips the placeholders, which the static path would otherwise put before it.
  const segments =
    category || topic ? createArticlesSearchUrlStaticPath(parts, placeholders) : page ? [page] : [];
  return {
    pathname: basePath + segments.map((segment) => `${segment}/`).join(''),
    query: createArticlesSearchUrlQueryParams(parts, ['category', 'topic', 'page']),
  };
};

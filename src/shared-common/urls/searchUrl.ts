import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { Translate } from '@/shared-common/Translate';
import { slugifyWithCache } from './slugify';

type Placeholder = 'all' | 'local' | 'nearMe';
/** Turning the query into text is up to whoever opens the address. */
export type SearchUrl = { pathname: string; query: Readonly<Record<string, unknown>> };

export const makeSearchUrlQueryKeyTranslation = (translate: Translate, name: string) =>
  translate(`routing:queryKeys.${name}`);

export const makeSearchUrlPlaceholderTranslation = (translate: Translate, name: Placeholder) =>
  slugifyWithCache(translate(`routing:${name}`));

export const makeSearchUrlPlaceholdersTranslations = (translate: Translate) => ({
  all: makeSearchUrlPlaceholderTranslation(translate, 'all'),
  local: makeSearchUrlPlaceholderTranslation(translate, 'local'),
  nearMe: makeSearchUrlPlaceholderTranslation(translate, 'nearMe'),
});

export const makeSearchUrlCategoryTranslation = (translate: Translate, category?: string | null) =>
  category ? slugifyWithCache(translate(makeCategoryKey(category))) : undefined;

export const makeSearchUrlAttributeOptionTranslation = (translate: Translate, optionKey: string) =>
  slugifyWithCache(translate(makeAttributeOptionKey(optionKey)));

/** The first page needs no mention. */
export const makeSearchUrlPage = (page?: number | null) => (page && page > 1 ? String(page) : undefined);

export const createSearchUrlQueryParams = (
  parts: Readonly<Record<string, unknown>>,
  leftOut: readonly string[],
): Readonly<Record<string, unknown>> =>
  Object.fromEntries(
    Object.entries(parts).filter(([name, value]) => !leftOut.includes(name) && (value ?? '') !== ''),
  );

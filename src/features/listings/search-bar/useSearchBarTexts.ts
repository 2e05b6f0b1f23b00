/*
 * Puts the current search into words for the two lines of the search bar. The category gives the
 * names of both levels, the main attribute gives the name of its first option or a text for all of
 * them. Which of these lands on which line depends on whether there is a main attribute.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeCategoryLevel1Key, makeCategoryLevel2Key } from '@/shared-common/keys/makeCategoryKey';
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';
import { first } from '@/shared-frontend/search/first';
import { makeListingsSeoMetadata } from '@/shared-frontend/search/texts/makeListingsSeoMetadata';
import { categoriesInfo, marketplace } from '@/sites';
import { exists, t } from '@/translations/i18n';

type Search = { filters: ListingsFilters; mainAttributeName?: string };

/**
 * Without a first level both names stay undefined, and so do both lines, as for a search by price
 * alone.
 */
const nameCategory = (category?: string) => {
  const { categoryLevel1, categoryLevel2 } = findCategoryLevels(category);
  if (!categoryLevel1) return {};
  const level1Key = makeCategoryLevel1Key(categoryLevel1);
  return {
    level1: t(level1Key),
    level2: categoryLevel2 ? t(makeCategoryLevel2Key(categoryLevel2)) : `${t('common:all')} ${t(level1Key)}`,
  };
};

/**
 * An attribute without a value still gets a text, such as "All Breed"; only a missing name gives
 * undefined.
 */
const nameMainAttribute = (name: string | undefined, value: unknown) => {
  if (!name) return undefined;
  const option = first(value);
  return typeof option === 'string' && option
    ? t(makeAttributeOptionKey(option))
    : t(`home:searchAllOption.${name}`);
};

/** The current search in two lines: where, and what exactly. */
export const useSearchBarTexts = ({ filters, mainAttributeName }: Search) => {
  const { level1, level2 } = nameCategory(filters.category);
  const value = mainAttributeName ? filters[mainAttributeName] : undefined;
  const attribute = nameMainAttribute(mainAttributeName, value);

  const nameSeveral = () =>
    makeListingsSeoMetadata({ t, categoriesInfo, filters, doesKeyExists: exists, marketplace })
      .categoryLevel2;
  // A single breed in its array is named by itself; from two on the name comes from the SEO
  // metadata, as "Puppies" does for beagle and pug.
  const hasSeveral = Array.isArray(value) && value.length > 1;
  // With an attribute the kind joins the first line: "Pets > Dogs" over "Beagle". Without one it
  // moves to the second: `pets` gives "Pets ", with its trailing space, over "All Pets".
  return {
    mainText: level1 && `${level1} ${attribute ? `> ${level2}` : ''}`,
    secondaryText: (hasSeveral ? nameSeveral() : undefined) ?? attribute ?? level2 ?? level1,
  };
};

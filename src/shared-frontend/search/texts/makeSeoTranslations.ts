/*
 * Looks up the words for a search part by part, for the title and description builders to combine.
 * The category decides which filter holds its main attribute, and that filter is told only when it
 * comes down to one choice. `doesKeyExists` is handed on to the helpers that pick the keys for
 * categories and main attributes.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { makeSeoCategoryKey, makeSeoMainAttributeKey } from '@/shared-common/keys/makeSeoKey';
import type { LocationPart } from '@/shared-common/ListingRules';
import type { Translate } from '@/shared-common/Translate';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';

/** Several choices have no common name, so only a single one is told. */
const findOnlyChoice = (value: unknown) => {
  // Both `'a'` and `['a']` give `'a'`. `['a', 'b']` stays an array here and so gives undefined, as
  // do an empty list and a number.
  const only = Array.isArray(value) && value.length === 1 ? value[0] : value;
  return typeof only === 'string' ? only : undefined;
};

/** The words for each part of a search; a part that the search lacks has none. */
export const makeSeoTranslations = ({
  t,
  filters,
  categoriesInfo,
  doesKeyExists,
  locationV3Format,
}: {
  t: Translate;
  filters: ListingsFilters;
  categoriesInfo: CategoriesInfo;
  doesKeyExists: (key: string) => boolean;
  locationV3Format: readonly LocationPart[];
}) => {
  const { category, listingType, location, price, sex, excludePureBredParents } = filters;
  const { categoryLevel1, categoryLevel2 } = findCategoryLevels(category);
  // The listing type takes part in choosing the key, not just the category. An absent level is
  // returned as it is, without a lookup.
  const nameCategory = (level?: string) =>
    level && t(makeSeoCategoryKey({ category: level, listingType }, doesKeyExists));

  const mainAttribute = findCategoryMainAttribute(categoriesInfo, category);
  // The filter is read under the name of the category's main attribute, so a category without one
  // has no value to look up.
  const mainAttributeKey = makeSeoMainAttributeKey(
    doesKeyExists,
    mainAttribute && findOnlyChoice(filters[mainAttribute.name]),
  );
  // Only a list is considered here, so a sex given as a bare string yields no gender.
  const gender = Array.isArray(sex) ? findOnlyChoice(sex) : undefined;

  // Only an upper price bound gets words: `{ lte: 900 }` passes "900" to the text, while `{ gte: 5
  // }` alone gives undefined.
  return {
    categoryLevel1: nameCategory(categoryLevel1),
    categoryLevel2: nameCategory(categoryLevel2),
    listingType: listingType && t(makeAttributeOptionKey(listingType)).toLowerCase(),
    mainAttribute: mainAttributeKey && t(mainAttributeKey),
    location: location && `${t('common:in')} ${mapSearchLocationV3ToText(location, locationV3Format) ?? ''}`,
    maxPrice: price?.lte ? t('common:under', { maxPrice: String(price.lte) }) : undefined,
    gender: gender && capitalize(t(makeAttributeOptionKey(gender))),
    excludePureBredParents: excludePureBredParents ? t('common:excludePureBredParents') : undefined,
  };
};

/**
 * Derived from the function, so a part added there is at once known to the title and description
 * builders.
 */
export type SeoTranslations = ReturnType<typeof makeSeoTranslations>;

/*
 * Builds the title of a search, from a translated template where there is one and by joining words
 * where there is not. `makeLocalizedSeoTitle` asks for the template first and hands the same
 * search to `makeSeoTitle` if only the key comes back. Default texts are looked up separately, by
 * namespace.
 */
import type { Translate } from '@/shared-common/Translate';
import { capitalize } from '@/shared-frontend/search/capitalize';
import type { SeoTranslations } from '@/shared-frontend/search/texts/makeSeoTranslations';

type Search = {
  translations: Partial<SeoTranslations>;
  keyword?: string;
  shouldUseCategoryNameInSeoTitle?: boolean;
};

/** For a string table that has no template for titles. */
export const makeSeoTitle = ({ translations, keyword, shouldUseCategoryNameInSeoTitle }: Search) => {
  const { mainAttribute, listingType, maxPrice, location } = translations;
  const category = translations.categoryLevel2 || translations.categoryLevel1;
  // "Pug" and "Dogs" become "Pug dogs", while a category on its own keeps its case.
  const withCategory = mainAttribute && category ? `${mainAttribute} ${category.toLowerCase()}` : category;
  const subject = shouldUseCategoryNameInSeoTitle ? withCategory : mainAttribute || category;
  // Listing type, price and location only qualify a subject, so a search with nothing but a
  // keyword gives the keyword alone.
  return [capitalize(keyword), subject, ...(subject ? [listingType, maxPrice, location] : [])]
    .filter(Boolean)
    .join(' ');
};

export const makeLocalizedSeoTitle = ({ t, ...search }: Search & { t: Translate }) => {
  const { translations, keyword, shouldUseCategoryNameInSeoTitle } = search;
  const { mainAttribute: breed = '', categoryLevel1, categoryLevel2 } = translations;
  // The keyword fills one of two slots, depending on whether there is a breed, and the other stays
  // blank. Blank slots can leave double spaces in the template, which is why whitespace is
  // collapsed at the end.
  const title = t('seoTitle:title', {
    breed,
    keywordWithBreed: breed && capitalize(keyword),
    keywordWithoutBreed: breed ? '' : capitalize(keyword),
    listingType: translations.listingType ?? '',
    maxPrice: translations.maxPrice ?? '',
    location: translations.location ?? '',
    gender: translations.gender ?? '',
    mix: translations.excludePureBredParents ?? '',
    category: shouldUseCategoryNameInSeoTitle || !breed ? categoryLevel2 || categoryLevel1 || '' : '',
  });
  // A result equal to its own key, with or without the namespace, means that the template is
  // missing.
  const isMissing = title === 'seoTitle:title' || title === 'title';
  return isMissing ? makeSeoTitle(search) : title.replace(/\s+/g, ' ').trim();
};

export const makeSeoDefaultTitle = ({
  t,
  namespace,
  location,
}: {
  t: Translate;
  namespace: string;
  location?: string;
}) => (location ? t(`${namespace}:defaultWithLocation`, { location }) : t(`${namespace}:default`));

/*
 * Turns the filters of a listings search into its page title, description and empty-result texts.
 * The filters are put into words once, and those words feed both the title and the description.
 * The title is itself a part of the description, so it has to be made first. Where either comes
 * out empty, a default text takes its place, which names the location if there is one.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { definedEntries } from '@/shared-common/filters/definedEntry';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import { makeSeoDescription } from '@/shared-frontend/search/texts/makeSeoDescription';
import { makeLocalizedSeoTitle, makeSeoDefaultTitle } from '@/shared-frontend/search/texts/makeSeoTitle';
import { makeSeoTranslations } from '@/shared-frontend/search/texts/makeSeoTranslations';

/** A search in words: its title, its description and what to say when it finds nothing. */
export const makeListingsSeoMetadata = ({
  t,
  categoriesInfo,
  filters,
  doesKeyExists,
  totalItems = 0,
  marketplace: {
    listing: { locationFormatV3, shouldUseCategoryNameInSeoTitle },
  },
}: {
  t: Translate;
  categoriesInfo: CategoriesInfo;
  filters: ListingsFilters;
  doesKeyExists: (key: string) => boolean;
  totalItems?: number;
  marketplace: Pick<MarketplaceConfig, 'listing'>;
}) => {
  const translations = makeSeoTranslations({
    t,
    filters,
    categoriesInfo,
    doesKeyExists,
    locationV3Format: locationFormatV3,
  });
  const { location, categoryLevel2, mainAttribute, listingType } = translations;
  // Takes the words as an argument, so that the same keyword and settings can serve a second title
  // made from fewer words.
  const makeTitle = (parts: Partial<typeof translations>) =>
    makeLocalizedSeoTitle({
      t,
      translations: parts,
      keyword: filters.keyword,
      shouldUseCategoryNameInSeoTitle,
    });
  const title = makeTitle(translations);
  const description = makeSeoDescription({
    t,
    title,
    translations,
    numberOfAds: totalItems,
    listingTypeKey: filters.listingType,
  });

  // `notFound` uses the title as it was built, not its default, and says the general word for
  // adverts when it is empty. `titleWithoutLocation` is made only for a search with a location, as
  // it would otherwise equal the title.
  return {
    title: title || makeSeoDefaultTitle({ t, namespace: 'categoriesSeo', location }),
    description: description || makeSeoDefaultTitle({ t, namespace: 'seoDescription', location }),
    notFound: {
      title: `${t('listings:notFoundTitle', { title: title || t('listings:adverts') })}.`,
      description: t('listings:notFoundSaveSearchInfo'),
    },
    ...definedEntries({
      categoryLevel2,
      mainAttribute,
      listingType,
      location,
      titleWithoutLocation: location && makeTitle({ ...translations, location: undefined }),
    }),
  };
};

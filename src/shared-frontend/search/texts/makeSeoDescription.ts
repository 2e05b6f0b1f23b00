/*
 * Fills the description template of a search with its title, category and figures. The deeper
 * category level wins over the upper one, and without a title or a category the default text is
 * returned.
 */
import { ListingTypeEnum } from '@/shared-common/enums/ListingTypeEnum';
import { ListingTypeKeysToListingTypeMap } from '@/shared-common/enums/listingTypeKeys';
import type { Translate } from '@/shared-common/Translate';
import type { SeoTranslations } from '@/shared-frontend/search/texts/makeSeoTranslations';

export const makeSeoDescription = ({
  t,
  title,
  translations: { categoryLevel1, categoryLevel2, maxPrice },
  numberOfAds,
  listingTypeKey = '',
}: {
  t: Translate;
  title: string;
  translations: Partial<SeoTranslations>;
  numberOfAds: number;
  listingTypeKey?: string;
}) => {
  const category = categoryLevel2 || categoryLevel1;
  if (!title || !category) return t('seoDescription:default');
  // A key that the map lacks counts as for sale, so the label key below never ends in `undefined`.
  const listingType = ListingTypeKeysToListingTypeMap[listingTypeKey] ?? ListingTypeEnum.ForSale;
  return t('seoDescription:search', {
    title,
    category: category.toLowerCase(),
    numberOfAds,
    listingType: t(`seoDescription:listingType${listingType}`),
    maxPrice,
  });
};

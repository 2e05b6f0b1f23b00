import { Attribute } from '@/shared-common/catalogue/Attribute';
import { makeListingTypeFilterUrlTranslation } from '@/shared-common/filters/listingTypeFilter';
import { makeCategoryKey } from '@/shared-common/keys/makeCategoryKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { slugify } from '@/shared-common/urls/slugify';
import { findListingAttribute } from '@/shared-frontend/listings/findListingAttribute';
import { getFormattedListingAttributeValue } from '@/shared-frontend/listings/getFormattedListingAttributeValue';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { getKeyLastLevel } from './getKeyLastLevel';

type Options = { t: Translate; marketplace: MarketplaceConfig };

/** What kind of listing it is, in the words of the site and of its addresses. */
export const getListingData = (
  listing: Pick<ListingRecord, 'category' | 'mainAttribute' | 'attributes'>,
  { t, marketplace }: Options,
) => {
  const { category, mainAttribute } = listing;
  const type = findListingAttribute(listing, Attribute.listingType)?.value;
  const config = { marketplace, translate: t, today: Date.now() };
  const format = (name?: string | null, value?: string | null) =>
    getFormattedListingAttributeValue({ name: name ?? '', value, config }) ?? '';
  const categoryName = category ? t(makeCategoryKey(category)) : '';
  const mainAttributeName = format(mainAttribute?.key, mainAttribute?.value);
  return {
    category: { value: getKeyLastLevel(category), translation: categoryName, slug: slugify(categoryName) },
    mainAttribute: {
      value: getKeyLastLevel(mainAttribute?.value),
      translation: mainAttributeName,
      slug: slugify(mainAttributeName),
    },
    listingType: {
      value: getKeyLastLevel(type),
      translation: format(Attribute.listingType, type),
      slug: makeListingTypeFilterUrlTranslation(type ?? undefined, t) ?? '',
    },
  };
};

import {
  type FilterDefinition,
  FilterRadioDefinitionListVariant,
  FilterRenderAs,
} from '@/shared-common/filters/FilterDefinition';
import { getDefaultListingType } from '@/shared-common/filters/getDefaultListingType';
import { makeAttributeKey, makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import type { Translate } from '@/shared-common/Translate';
import { slugifyWithCache } from '@/shared-common/urls/slugify';

export const makeListingTypeFilterUrlTranslation = (
  listingTypeKey: string | undefined,
  translate: Translate,
) => (listingTypeKey ? slugifyWithCache(translate(`routing:search.listings.${listingTypeKey}`)) : undefined);

export const listingType = {
  name: 'listingType',
  renderAs: FilterRenderAs.RadioList,
  variant: FilterRadioDefinitionListVariant.Card,
  title: makeAttributeKey('listingType'),
  visibleOptions: 10,

  makeOptions: ({ category = '', marketplace }) =>
    (marketplace.listingTypesByCategory[category] ?? []).map((value) => ({
      key: makeAttributeOptionKey(value),
      value,
    })),

  transformFilterToUrl: (value, translate, { category }, marketplace) =>
    makeListingTypeFilterUrlTranslation(
      typeof value === 'string' && value ? value : getDefaultListingType(marketplace, category),
      translate,
    ),
} satisfies FilterDefinition;

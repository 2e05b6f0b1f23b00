import { Attribute } from '@/shared-common/catalogue/Attribute';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import { ListingsFilterSupport } from '@/shared-common/enums/ListingsFilterSupport';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { oncePerCategory } from '@/shared-common/filters/oncePerCategory';

/** The attributes that are offered here instead of as filters of their own. */
const supportAttributes: Partial<Record<string, string>> = {
  [PetsSubcategory.Dogs]: Attribute.kennelRegistered,
  [PetsSubcategory.Cats]: Attribute.registered,
};

const flagTexts: Partial<Record<string, string>> = {
  [ListingsFilterSupport.LicensedBreeder]: 'licensedBreeder',
  [ListingsFilterSupport.KcLicensedBreeder]: 'kcLicensedBreeder',
  [ListingsFilterSupport.IdentityVerified]: 'identityVerified',
};

export const isSupportFilterAttributeOption = (attributeName: string, category?: string) =>
  category !== undefined && supportAttributes[category] === attributeName;

export const isSupportFilterOption = (value: unknown): value is string =>
  typeof value === 'string' && (value in flagTexts || Object.values(supportAttributes).includes(value));

const mapValueToTranslationKey = (value: string) => `listings:supportAndPrivacy.${flagTexts[value] ?? value}`;

export const support = {
  name: 'support',
  renderAs: FilterRenderAs.CheckboxList,
  title: 'listings:supportAndPrivacy.title',
  visibleOptions: 10,

  makeOptions: oncePerCategory(({ category = '', categoriesInfo, marketplace, translate }) => {
    const { licensedBreeder, kcLicensedBreeder, identityVerified } = marketplace.filters.support;
    return [
      ...(licensedBreeder.includes(category) ? [ListingsFilterSupport.LicensedBreeder] : []),
      ...(kcLicensedBreeder.includes(category) ? [ListingsFilterSupport.KcLicensedBreeder] : []),
      ...(identityVerified ? [ListingsFilterSupport.IdentityVerified] : []),
      ...findCategoryAttributes(categoriesInfo, category)
        .filter(({ name, filterable }) => filterable && isSupportFilterAttributeOption(name, category))
        .map(({ name }) => name),
    ].map((value) => ({ label: translate(mapValueToTranslationKey(value)), value }));
  }),

  transformFilterToUrl: (value) => (Array.isArray(value) ? value : undefined),

  transformFilterToChips: (value, translate) =>
    (Array.isArray(value) ? value : []).filter(isSupportFilterOption).map((option) => ({
      key: `support-${option}`,
      label: translate(mapValueToTranslationKey(option)),
      filterName: 'support',
      value: option,
    })),
} satisfies FilterDefinition;

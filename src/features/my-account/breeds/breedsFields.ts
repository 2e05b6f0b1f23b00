import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { makeAttributeOptions } from '@/shared-common/catalogue/makeAttributeOptions';
import { makeCategoryLevel2Key } from '@/shared-common/keys/makeCategoryKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../form/MyAccountProfileFormField';

export const getFields = (
  { breederDirectory: { categories, maxNumberOfBreeds } }: MarketplaceConfig,
  categoriesInfo: CategoriesInfo,
  chosen: number,
): MyAccountProfileFormField[] => [
  {
    name: 'breedsInfo',
    renderAs: RenderAs.InfoText,
    hidden: !categories.length,
    info: {
      title: 'myAccount:profile.licenseBreedSelectionTitle',
      description: 'myAccount:profile.licenseBreedSelectionDescription',
      tip: 'myAccount:profile.licenseBreedSelectionTip',
    },
  },
  {
    name: 'breeds',
    renderAs: RenderAs.Breeds,
    disabledCondition: () => chosen >= maxNumberOfBreeds,
    controls: categories.map((category) => ({
      name: category,
      label: makeCategoryLevel2Key(category),
      placeholder: `myAccount:profile.licenseBreedSelect.${category}`,
      options: makeAttributeOptions({ attributeName: Attribute.breed, category, categoriesInfo }),
    })),
  },
];

import type { KeyedOption } from '@/shared-common/filters/FilterDefinition';
import { makeCategoryLevel1Key, makeCategoryLevel2Key } from '@/shared-common/keys/makeCategoryKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

type Site<Field extends keyof MarketplaceConfig> = { marketplace: Pick<MarketplaceConfig, Field> };

const toLevel1 = (category: string): KeyedOption => ({
  key: makeCategoryLevel1Key(category),
  value: category,
});

/** Those that the search offers. */
export const makeActiveCategoriesLevel1 = ({ marketplace }: Site<'categories' | 'activeCategories'>) =>
  (marketplace.activeCategories ?? marketplace.categories).map(toLevel1);

export const makeCategoriesLevel2 = ({
  subcategories,
  categoryLevel1,
}: {
  subcategories: MarketplaceConfig['subcategories'];
  categoryLevel1: string;
}): KeyedOption[] =>
  (subcategories[categoryLevel1] ?? []).map((category) => ({
    key: makeCategoryLevel2Key(category),
    value: category,
  }));

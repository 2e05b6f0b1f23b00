import { makeActiveCategoriesLevel1 } from '@/shared-common/filters/makeCategories';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

/** Those that the search doesn't offer too. */
export const makeCategoriesLevel1 = ({
  marketplace: { categories },
}: {
  marketplace: Pick<MarketplaceConfig, 'categories'>;
}) => makeActiveCategoriesLevel1({ marketplace: { categories } });

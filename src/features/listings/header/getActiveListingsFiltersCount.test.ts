import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { marketplace as kestova } from '@/sites/kestova/marketplace';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import { getActiveListingsFiltersCount } from './getActiveListingsFiltersCount';

const dogs = { category: 'pets.dogs', listingType: 'pets.listingType.forSale' };

test.each<[string, MarketplaceConfig, ListingsFilters, number]>([
  ['what the site preselects', kestova, dogs, 0],
  ['a choice of "no"', kestova, { ...dogs, includeMixWithPureParent: false }, 0],
  ['a breed and a price', kestova, { ...dogs, breed: ['pets.dogs.breed.pug'], price: { lte: 5 } }, 2],
  ['a preselection taken away', kestova, { category: 'pets.dogs' }, -1],
  ['a category where none is preselected', olvane, { category: 'pets' }, 1],
])('filters chosen: %s', (_case, marketplace, filters, count) => {
  expect(getActiveListingsFiltersCount({ marketplace, filters })).toBe(count);
});

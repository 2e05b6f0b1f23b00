/*
 * Checks the life of search criteria: where each site starts, how the reducer changes them, and
 * which filters outlast a change of category or of another filter. The reducer cases share one
 * held state and compare either the new content or, where nothing should change, the identity of
 * the object. The site configs are the real ones, so a change to a site's categories, sort or
 * filter rules can fail a row here.
 */
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { keepOfferedFilters } from '@/shared-frontend/search/keepOfferedFilters';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { makeStaticFilters } from '@/shared-frontend/search/makeStaticFilters';
import {
  resetFilters,
  type SearchCriteriaAction,
  searchCriteriaReducer,
  setCriteria,
  setFilter,
  setPage,
  setSort,
} from '@/shared-frontend/search/searchCriteriaReducer';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { marketplace as kestova } from '@/sites/kestova/marketplace';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import { marketplace as quarvit } from '@/sites/quarvit/marketplace';
import { marketplace as zelmora } from '@/sites/zelmora/marketplace';

const listingType = 'pets.listingType.forSale';
const { newestFirst, relevance, cheapestFirst } = ListingsSort;

// Kestova and Dravenmoor open within dogs, as nothing else is offered there, while Olvane leaves
// the category open and so has no listing type either.
test.each<[string, MarketplaceConfig, ListingsSearchCriteria['filters'], ListingsSort]>([
  ['Brindlewick', brindlewick, { category: 'pets', listingType }, newestFirst],
  ['Kestova', kestova, { category: 'pets.dogs', listingType }, newestFirst],
  ['Zelmora', zelmora, { category: 'pets', listingType }, newestFirst],
  ['Quarvit', quarvit, { category: 'pets', listingType }, newestFirst],
  ['Olvane', olvane, {}, newestFirst],
  ['Dravenmoor', dravenmoor, { category: 'pets.dogs', listingType }, relevance],
])('the first search of %s', (_site, marketplace, filters, sort) => {
  // The strict comparison would fail on `category: undefined`, so Olvane's empty filters must
  // really hold no members.
  expect(getInitialListingsSearchCriteria({ marketplace })).toStrictEqual({ filters, page: 1, sort });
});

/**
 * Starts on page 4, so that a return to page 1 shows.
 */
const held: ListingsSearchCriteria = {
  filters: { category: 'pets.dogs', price: { gte: 5, lte: 9 } },
  page: 4,
  sort: newestFirst,
};
const { category, price } = held.filters;

// The last column lists just the members that change. Both `price` set to nothing and `price:
// undefined` in new criteria must leave no key behind. Page 0 becomes 1, and a new sort stays on
// page 4.
test.each<[string, SearchCriteriaAction, Partial<ListingsSearchCriteria>]>([
  [
    'a new filter goes back to the first page',
    setFilter('keyword', 'red'),
    { filters: { category, price, keyword: 'red' }, page: 1 },
  ],
  ['a filter set to nothing is gone', setFilter('price'), { filters: { category }, page: 1 }],
  [
    '"no" is a choice',
    setFilter('includeMixWithPureParent', false),
    { filters: { category, price, includeMixWithPureParent: false }, page: 1 },
  ],
  ['no filters at all', resetFilters(), { filters: {}, page: 1 }],
  ['another order keeps the page', setSort(cheapestFirst), { sort: cheapestFirst }],
  ['there is no page before the first', setPage(0), { page: 1 }],
  [
    'criteria fill up with the usual ones',
    setCriteria({ filters: { category: 'pets', price: undefined } }),
    { filters: { category: 'pets' }, page: 1 },
  ],
])('%s', (_case, action, change) => {
  // Without a third argument the reducer adds and drops no filters by site rules, so the rows show
  // its own work alone.
  expect(searchCriteriaReducer(held, action)).toStrictEqual({ ...held, ...change });
});

// Equal content is enough: the price has its bounds in another order, and the cloned criteria
// share no object with the held ones.
test.each<[string, SearchCriteriaAction]>([
  ['the same price', setFilter('price', { lte: 9, gte: 5 })],
  ['nothing where nothing was', setFilter('keyword')],
  ['the same filters', resetFilters({ ...held.filters })],
  ['the same page', setPage(4)],
  ['the same order', setSort(newestFirst)],
  ['the same criteria', setCriteria(structuredClone(held))],
])('%s starts no new search', (_case, action) => {
  // `toBe` compares identity. An equal copy would pass `toStrictEqual` but would still look like a
  // new state to React.
  expect(searchCriteriaReducer(held, action)).toBe(held);
});

test('only filters with a value survive a change of category', () => {
  // Each filter tests another reason: `keyword` is listed but empty, `breed` has a value but is
  // not listed, and `location` is listed but absent. `price` alone meets both conditions.
  const filters = { keyword: '', price: { gte: 5 }, breed: ['pets.dogs.breed.pug'] };
  expect(makeStaticFilters(['location', 'price', 'keyword'], filters)).toStrictEqual({ price: { gte: 5 } });
});

const rating = { integer: { gte: 4 } };
const saddles = 'accessories.horseEquipment.sub-category.saddles';
// The last column names the filters that must go. A rating depends on the listing type, transport
// on a place, which the held filters lack, and the saddle size on saddles being among the chosen
// subcategories.
test.each<[string, MarketplaceConfig, ListingsSearchCriteria['filters'], string[]]>([
  ['ratings stay with sales', brindlewick, { ...held.filters, listingType, sellerRating: rating }, []],
  [
    'ratings go with a change to adoption',
    brindlewick,
    { ...held.filters, listingType: 'pets.listingType.forAdoption', sellerRating: rating },
    ['sellerRating'],
  ],
  [
    'transport goes with the place',
    dravenmoor,
    { ...held.filters, transportation: ['included'] },
    ['transportation'],
  ],
  ['sizes stay with saddles', olvane, { 'sub-category': [saddles], saddleSize: ['17'] }, []],
  ['sizes go with saddles', olvane, { 'sub-category': ['bit'], saddleSize: ['17'] }, ['saddleSize']],
])('%s', (_case, marketplace, filters, gone) => {
  const kept = Object.keys(keepOfferedFilters(filters, marketplace));
  // Comparing what is missing, not what is left, also shows when a filter is dropped that the row
  // did not expect.
  expect(Object.keys(filters).filter((name) => !kept.includes(name))).toEqual(gone);
});

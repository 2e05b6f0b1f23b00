import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { makeListingsSearchQueryInput } from '@/shared-frontend/search/makeListingsSearchQueryInput';
import { categoriesInfo } from '@/sites/brindlewick/categoriesInfo';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { listingsSaveSearchQueryToFilters } from './listingsSaveSearchQueryToFilters';

const toFilters = (query: Record<string, unknown>) =>
  listingsSaveSearchQueryToFilters({ query, categoriesInfo }).filters;

/** As the server keeps it. */
const save = (filters: ListingsFilters, isPetListingSearchEnabled = false) => {
  const input = makeListingsSearchQueryInput({
    criteria: { filters, page: 1, sort: ListingsSort.newestFirst },
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled,
  });
  return JSON.parse(JSON.stringify({ ...input.filters, ...input.petFilters }));
};

const dogs = 'pets.dogs';

test.each<[string, ListingsFilters, boolean?]>([
  ['a category', { category: dogs }],
  [
    'words, a price and transport',
    { keyword: 'tri', price: { gte: 50, lte: 90 }, transportation: ['included'] },
  ],
  ['one breed', { category: dogs, breed: 'pets.dogs.breed.pug' }],
  ['two breeds', { category: dogs, breed: ['pets.dogs.breed.pug', 'pets.dogs.breed.beagle'] }],
  ['both sexes of a litter', { category: dogs, sex: ['pets.dogs.sex.female', 'pets.dogs.sex.male'] }],
  ['a kind of advert', { category: dogs, listingType: 'pets.dogs.listingType.forSale' }],
  ['a registration and flags', { category: dogs, support: ['kennelRegistered', 'isLicensedBreeder'] }],
  ['pets that are free', { category: dogs, petStatus: ['Available'] }, true],
])('comes back as it was saved: %s', (_name, filters, isPetSearch = false) => {
  expect(toFilters(save(filters, isPetSearch))).toEqual(filters);
});

test.each([
  ['what no filter shows', { status: ['Active'], excludePureBredParents: true, title: 'x' }, {}],
  ['empty entries', { petStatus: ['Available', null], freeText: '' }, { petStatus: ['Available'] }],
  [
    'age groups',
    { attributes: [{ key: 'dateOfBirth', ages: [null, { lt: 1 }] }] },
    { dateOfBirth: { ages: [{ lt: 1 }] } },
  ],
  [
    'a registration of another category',
    { category: 'pets.rabbits', attributes: [{ key: 'kennelRegistered', value: ['a'] }] },
    { category: 'pets.rabbits', kennelRegistered: ['a'] },
  ],
  ['broken lists', { attributes: [null, 'x', {}], petStatus: 'Available' }, { petStatus: [] }],
])('read from a stored search: %s', (_name, query, filters) => {
  expect(toFilters(query)).toEqual(filters);
});

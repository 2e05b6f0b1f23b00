import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { BreedersFilters } from '@/shared-common/urls/breedersSearchUrl';
import { setupTranslations, t } from '@/translations/i18n';
import { getBrindlewickDomain } from './brindlewick/domain';

beforeAll(() => setupTranslations('en'));

const { routing } = getBrindlewickDomain();
const dogs = { category: 'pets.dogs' };
const beagle = 'pets.dogs.breed.beagle';
const pug = 'pets.dogs.breed.pug';
const leeds = { type: 'PostalTown', urlTree: '/gb/leeds/', radius: 16 } as ListingsFilters['location'];

type Search = [
  filters: ListingsFilters,
  sort?: ListingsSort,
  page?: number,
  isRelevanceSortingEnabled?: boolean,
];

test.each<[string, Search, string, object]>([
  ['everything', [{}, 'newestFirst', 1], '/search/', {}],
  [
    'beagles for sale, cheapest first',
    [{ ...dogs, breed: [beagle] }, 'cheapestFirst', 3],
    '/sale/puppies/beagle/',
    { page: '3', sort: 'cheapest-first' },
  ],
  ['a saved search for one breed', [{ ...dogs, breed: beagle }], '/sale/puppies/beagle/', {}],
  ['two breeds', [{ ...dogs, breed: [beagle, pug] }], '/sale/puppies/', { breed: ['beagle', 'pug'] }],
  ['dogs for stud', [{ ...dogs, listingType: 'pets.listingType.forStud' }], '/stud/dogs/', {}],
  ['wanted, whatever it is', [{ listingType: 'pets.listingType.wanted' }], '/wanted/all/', {}],
  ['dogs near a town', [{ ...dogs, location: leeds }], '/sale/puppies/near-me/gb/leeds/', { distance: 16 }],
  [
    'newest first where relevance comes first',
    [{}, 'newestFirst', 1, true],
    '/search/',
    { sort: 'newest-first' },
  ],
  [
    'a range that is not offered, and a filter that is unknown',
    [{ ...dogs, rooms: { integer: { gte: 7 } }, colour: 'red' }],
    '/sale/puppies/',
    {},
  ],
])('a search for %s', (_case, search, pathname, query) => {
  expect(routing.listingsSearch(t, ...search)).toEqual({ pathname, query });
});

test.each<[string, BreedersFilters, number, string, object]>([
  ['all', {}, 1, '/breeders/all/', {}],
  ['of one breed', { ...dogs, breed: [beagle] }, 2, '/breeders/dogs/beagle/', { page: '2' }],
  ['of one breed without its category', { breed: beagle }, 1, '/breeders/all/beagle/', {}],
  [
    'of two breeds near a town',
    { ...dogs, breed: [beagle, pug], location: leeds, keyword: 'paws' },
    1,
    '/breeders/dogs/local/gb/leeds/',
    { breed: ['beagle', 'pug'], distance: 16, keyword: 'paws' },
  ],
])('breeders: %s', (_case, filters, page, pathname, query) => {
  expect(routing.breedersSearch(t, filters, page)).toEqual({ pathname, query });
});

test.each([
  ['all', {}, '/pet-advice/search/', {}],
  ['the second page', { page: 2 }, '/pet-advice/search/page-2/', {}],
  ['the second page on dogs', { category: 'dogs', page: 2 }, '/pet-advice/search/dogs/all/page-2/', {}],
  [
    'a topic',
    { category: null, topic: 'food', searchQuery: 'raw' },
    '/pet-advice/search/all/food/',
    { query: 'raw' },
  ],
])('articles: %s', (_case, search, pathname, query) => {
  expect(routing.articlesSearch(t, search)).toEqual({ pathname, query });
});

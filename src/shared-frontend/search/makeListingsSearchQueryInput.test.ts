/*
 * Checks how filters, page and sort become the input of the listings query. The `search` helper
 * builds the input, passes it through JSON as a request would, and has the GraphQL schema accept
 * it before a test looks at the result. The tables then compare filters, while separate tests
 * cover pet search, page sizes and the crossbreed switch. Most of the expected values rest on the
 * Brindlewick config and its categories.
 */
import { buildSchema, coerceInputValue, type GraphQLInputType } from 'graphql';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { GetListingsForSearchInput } from '@/shared-common/schema.generated';
import { enhancePureParentFilter } from '@/shared-frontend/search/enhancePureParentFilter';
import { makeListingsSearchQueryInput } from '@/shared-frontend/search/makeListingsSearchQueryInput';
import { categoriesInfo } from '@/sites/brindlewick/categoriesInfo';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as olvane } from '@/sites/olvane/marketplace';

// The app's types know no Node.js.
const { readFileSync } = jest.requireActual<{ readFileSync: (path: string, encoding: string) => string }>(
  'fs',
);
/**
 * The path is relative, so the tests have to run from the folder that holds the schema.
 */
const inputType = buildSchema(readFileSync('schema.graphql', 'utf8')).getType('GetListingsForSearchInput');

/** The input as it is sent: the schema accepts it, and absent members are gone. */
const search = (filters: ListingsFilters, { isPetSearch = false, marketplace = brindlewick } = {}) => {
  // Page and sort are fixed here because the cases that use this helper are about filters; the
  // test of page sizes builds its input itself.
  const input = makeListingsSearchQueryInput({
    criteria: { filters, page: 1, sort: ListingsSort.newestFirst },
    marketplace,
    categoriesInfo,
    isPetListingSearchEnabled: isPetSearch,
  });
  // JSON drops members that are undefined, so a filter that was not chosen is absent from the
  // result rather than present without a value.
  const sent: GetListingsForSearchInput = JSON.parse(JSON.stringify(input));
  // Throws on an unknown member or a value of the wrong type, which fails the test even when the
  // expected object has the same mistake. The coerced result is not used.
  coerceInputValue(sent, inputType as GraphQLInputType);
  return sent;
};

const dogs = 'pets.dogs';
const bothSexes = ['pets.dogs.sex.female', 'pets.dogs.sex.male'];
/**
 * Has the `urlTree` that a searchable place needs; the case with just a `postalTown` shows a place
 * that is left out.
 */
const place = { urlTree: '/uk/kent/', type: 'AdminRegion2', adminRegion2: 'Kent' } as const;
const days = (value: number) => ({ value, unit: 'DAY' }) as const;

// Each row has a name, the chosen filters and what they add to the members that are sent anyway.
// The radius of 0 becomes the site's 80, because zero counts as not set. `registered` adds nothing
// for dogs but stands for three registries for cats, where it also replaces the one chosen. A
// rating above 4 is sent as 4 or more.
test.each<[string, ListingsFilters, GetListingsForSearchInput['filters']]>([
  ['no filters', {}, {}],
  [
    'plain filters',
    { category: 'pets', keyword: 'tri colour', price: { gte: 50.5 }, transportation: ['included'] },
    { category: 'pets', freeText: 'tri colour', price_value: { gte: 50.5 }, isTransportAllowed: true },
  ],
  ['no transport chosen', { transportation: [] }, {}],
  [
    'a place without a radius takes that of the site',
    { location: { ...place, radius: 0, exclude: [{ adminRegion1: 'England' }] } },
    { searchLocationV3: { radius: 80, urlTree: '/uk/kent/', exclude: [{ adminRegion1: 'England' }] } },
  ],
  ['a place that cannot be searched', { location: { postalTown: 'Deal' } }, {}],
  [
    'a registration without options and a flag',
    { category: dogs, support: ['kennelRegistered', 'isLicensedBreeder', 'registered'] },
    {
      category: dogs,
      isLicensedBreeder: true,
      attributes: [{ key: 'kennelRegistered', value: ['true'] }],
    },
  ],
  [
    'a registration stands for all registries, in the place of one',
    { category: 'pets.cats', registered: ['pets.cats.registered.tICA'], rooms: 3, support: ['registered'] },
    {
      category: 'pets.cats',
      attributes: [
        {
          key: 'registered',
          value: ['pets.cats.registered.gCCF', 'pets.cats.registered.tICA', 'pets.cats.registered.fIFe'],
        },
        { key: 'rooms', value: ['3'] },
      ],
    },
  ],
  ['support without a category', { support: ['hasIdentityVerified'] }, {}],
  ['a rating', { sellerRating: { integer: { gt: 4 } } }, { sellerReviewsAverageRating: { gte: 4 } }],
  [
    'litters have numbers of females and males',
    { category: dogs, sex: bothSexes, breed: 'pets.dogs.breed.pug' },
    {
      category: dogs,
      attributes: [
        { key: 'numberOfFemales', integer: { gt: 0 } },
        { key: 'numberOfMales', integer: { gt: 0 } },
        { key: 'breed', value: ['pets.dogs.breed.pug'] },
      ],
    },
  ],
  [
    'females are no males',
    { category: dogs, sex: ['pets.dogs.sex.female'] },
    { category: dogs, attributes: [{ key: 'numberOfFemales', integer: { gt: 0 } }] },
  ],
  [
    'rabbits have a sex',
    { category: 'pets.rabbits', sex: ['pets.rabbits.sex.male'] },
    { category: 'pets.rabbits', attributes: [{ key: 'sex', value: ['pets.rabbits.sex.male'] }] },
  ],
  [
    'ranges go as they are',
    {
      height: { integer: { gte: 2, lte: 5 } },
      dateOfBirth: { ages: [{ lte: days(90) }, { gt: days(1825) }] },
    },
    {
      attributes: [
        { key: 'height', integer: { gte: 2, lte: 5 } },
        { key: 'dateOfBirth', ages: [{ lte: days(90) }, { gt: days(1825) }] },
      ],
    },
  ],
  ['what the server does not know', { colour: ['red'], constructor: 'x', petStatus: ['Available'] }, {}],
])('%s', (_case, filters, expected) => {
  // The row is spread last, so the `attributes` it names replace the empty list. Rows without
  // attributes thereby also check that none were sent.
  expect(search(filters).filters).toEqual({
    status: ['Active'],
    attributes: [],
    numberOfBoostedListings: 6,
    ...expected,
  });
});

// The same sexes become numbers of females and males in a classic search. Here they stay one `sex`
// attribute, and the status moves to `petFilters`, outside the ordinary filters.
test('pet search asks for single pets', () => {
  const input = search({ category: dogs, sex: bothSexes, petStatus: ['Available'] }, { isPetSearch: true });
  expect(input.filters?.attributes).toEqual([{ key: 'sex', value: bothSexes }]);
  expect(input.petFilters).toEqual({ petStatus: ['Available'] });
});

// The cast lets in a sort that the map does not hold, as a saved search might. The lookup then
// gives undefined and the site's `newestFirst` is used.
test('pages are smaller beside adverts, and an unknown order gives way to that of the site', () => {
  const inputOf = (isEnabled: boolean) =>
    makeListingsSearchQueryInput({
      criteria: { filters: {}, page: 3, sort: 'cutestFirst' as ListingsSort },
      marketplace: { ...brindlewick, ads: { ...brindlewick.ads, isEnabled } },
      categoriesInfo,
      isPetListingSearchEnabled: false,
    });
  // Page 3 is passed on unchanged; the size is what depends on adverts, 42 without them and 24
  // with them.
  expect(inputOf(false)).toMatchObject({
    pagination: { page: 3, size: 42 },
    sorting: { field: 'refreshedAt', order: 'desc' },
  });
  expect(inputOf(true).pagination?.size).toBe(24);
});

// False and undefined mean different things here: false is sent to the server as "off", while
// undefined leaves the member out because the switch is not offered.
test.each([
  ['starts off for dogs', { category: dogs }, brindlewick, false],
  ['keeps what was chosen', { category: dogs, includeMixWithPureParent: true }, brindlewick, true],
  ['is not there for rabbits', { category: 'pets.rabbits' }, brindlewick, undefined],
  ['is not there on a site without it', { category: dogs }, olvane, undefined],
])('the switch for crossbreeds %s', (_case, filters: ListingsFilters, marketplace, expected) => {
  // The switch is filled in before the input is built, since the builder just copies the value it
  // is given.
  const searched = enhancePureParentFilter({ filters }, marketplace);
  expect(search(searched, { marketplace }).filters?.includeMixWithPureParent).toBe(expected);
});

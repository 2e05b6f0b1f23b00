/*
 * Checks what the grouped and the flat attribute builders make of raw listing attributes. Listings
 * come from one small factory, go through the builder together with the Brindlewick marketplace
 * settings and English texts, and the resulting labels and values are compared with what a reader
 * would see.
 */
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { makeAttributeGroups } from './makeAttributeGroups';
import { makeAttributesList } from './makeAttributesList';

// The expectations are written in English labels, so the translations must be loaded before the
// first test runs.
beforeAll(() => setupTranslations('en'));

/**
 * The fixed counts and place are what the 'Views', 'Favourites' and 'Location' rows below come
 * from. The leading null is deliberate input: attribute lists may hold empty entries, and the
 * formatter has to skip them.
 */
const makeListing = (
  attributes: [key: string, value: string][],
  user?: ListingRecord['user'],
): ListingRecord => ({
  id: 'l-1',
  created_at: '2026-01-01',
  viewsCount: 12,
  favoritesCount: 3,
  locationV3: { postalTown: 'Frome', adminRegion2: 'Somerset', adminRegion1: 'England' },
  attributes: [null, ...attributes.map(([key, value]) => ({ key, value }))],
  user,
});

/**
 * The litter case gives this as the breed along with both parents' breeds, and expects the parents
 * to be named in the result.
 */
const mixed = 'pets.dogs.breed.mixedBreed';

// Each case holds a name, the raw attributes and the expected rows by group. In the first,
// `healthChecked` comes as 'true' and later as 'false', and the last one counts. In the second,
// the AKC value removes the `kennelRegistered` row and puts the club's name before the label.
test.each<[string, [string, string][], Record<string, unknown>]>([
  [
    'a litter: counts and breeds stand together, a twice named fact holds its last value',
    [
      ['breed', mixed],
      ['motherBreed', 'pets.dogs.breed.poodle'],
      ['fatherBreed', 'pets.dogs.breed.labradorRetriever'],
      ['numberOfMales', '2'],
      ['numberOfFemales', '3'],
      ['generation', ''],
      ['healthChecked', 'true'],
      ['vaccinations', 'true'],
      ['healthChecked', 'false'],
      ['neutered', 'true'],
      ['color', 'pets.dogs.color.black'],
      ['isBreeder', 'true'],
    ],
    {
      litter: {
        Location: 'Frome, Somerset',
        'Pets in litter': '2 male / 3 female',
        Breed: 'Poodle & Labrador Retriever Hybrid',
      },
      health: { 'Health Checked by a vet': false, 'Vaccinations up to date': true },
      info: { Views: '12', Favourites: '3', 'Original breeder': true },
    },
  ],
  [
    'a club is named, and stands in for the kennel register',
    [
      ['kennelRegistered', 'true'],
      ['registered', 'pets.dogs.registered.akc'],
    ],
    { health: { 'AKC Registered': true } },
  ],
  ['no club', [['registered', '']], { health: { Registered: false } }],
])('groups of %s', (_name, attributes, expected) => {
  // All three groups are expected in every case, even where a case gives attributes for just one
  // of them.
  const groups = makeAttributeGroups({ listing: makeListing(attributes), t, marketplace, today: Date.now() });
  expect(groups.map(({ key }) => key)).toEqual(['litter', 'health', 'info']);
  // Turns each group into an object of label to value, so the order of rows inside a group is not
  // checked here.
  const texts = groups.map(({ key, attributes: rows }) => [
    key,
    Object.fromEntries(rows.map(({ label, value }) => [label, value])),
  ]);
  // `toMatchObject` lets extra rows pass, so a case need not list the views and favourites it is
  // not about.
  expect(Object.fromEntries(texts)).toMatchObject(expected);
  // Closes that gap for the health group, where the number of rows must match exactly. This is
  // what proves that `neutered` and, beside a club, the kennel register are left out.
  const shown = groups.find(({ key }) => key === 'health')?.attributes;
  expect(shown).toHaveLength(Object.keys(Object(expected.health)).length);
});

// Views, favourites, location and external link come first; Height, Name, TDB link and Year follow
// by label, not in stored order. The empty `linkTDP` yields no row, and `sire` is not expected
// either. The comma in the first address shows that links are not split as lists of options.
test('a flat list keeps its first rows and sorts the rest by label', () => {
  const listing = makeListing([
    ['name', 'Flax'],
    ['height', '163'],
    ['externalLink', 'https://horses.example/flax,7'],
    ['linkTDP', ''],
    ['linkTDB', 'https://horses.example/tdb'],
    ['year', '2023'],
    ['sire', 'Thunder'],
  ]);
  const rows = makeAttributesList({ listing, translate: t, marketplace, today: Date.now() });
  expect(rows.map(({ label, value }) => [label, value])).toEqual([
    ['Views', '12'],
    ['Favourites', '3'],
    ['Location', 'Frome, Somerset'],
    ['External link', 'https://horses.example/flax,7'],
    ['Height', '16.04 hh'],
    ['Name', 'Flax'],
    ['TDB link', 'https://horses.example/tdb'],
    ['Year', '2023'],
  ]);
  // `?? []` makes `flatMap` drop rows without an address, leaving just the two links in row order.
  expect(rows.flatMap(({ href }) => href ?? [])).toEqual([
    'https://horses.example/flax,7',
    'https://horses.example/tdb',
  ]);
});

// Undefined as the expected value means no advertiser text. A pending licence gives none, and
// neither does a featured breeder, even with an approved licence. Two approved licences are joined
// with a comma.
test.each<[string, NonNullable<ListingRecord['user']>, string | undefined]>([
  [
    'a breeder with both licences',
    {
      id: 'u',
      generalInformations: { userType: { type: 'Breeder' } },
      license: { status: 'Approved' },
      kcLicense: { status: 'Approved' },
    },
    'Licensed Breeder, KC Assured',
  ],
  [
    'a breeder whose licence is looked at',
    { id: 'u', generalInformations: { userType: { type: 'Breeder' } }, license: { status: 'Pending' } },
    undefined,
  ],
  [
    'a featured breeder',
    {
      id: 'u',
      generalInformations: { userType: { type: 'FeaturedBreeder' } },
      license: { status: 'Approved' },
    },
    undefined,
  ],
  ['a rescue', { id: 'u', generalInformations: { userType: { type: 'Rescue' } } }, 'Rescue/Charity'],
  ['somebody unknown', { id: 'u' }, undefined],
])('the advertiser row of %s', (_name, user, expected) => {
  // No attributes are given, so the advertiser text can come only from the user.
  const rows = makeAttributesList({
    listing: makeListing([], user),
    translate: t,
    marketplace,
    today: Date.now(),
  });
  // `?.` lets a missing row count as undefined, the same as a row without a value.
  expect(rows.find(({ label }) => label === 'Advertiser')?.value).toBe(expected);
});

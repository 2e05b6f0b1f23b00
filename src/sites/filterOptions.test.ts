/*
 * Checks the shared filter definitions against the real settings and catalogues of several sites,
 * so a change to a site's configuration can fail here too. The tables cover three questions: which
 * options a filter lists, how categories are grouped, and whether a filter is offered for a given
 * selection. A separate test covers search distances. Labels are compared as English text, which
 * is why translations are set up before any test runs.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { category as categoryFilter } from '@/shared-common/filters/categoryFilter';
import { FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { filtersDefinitions } from '@/shared-common/filters/filtersDefinitions';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { location } from '@/shared-common/filters/locationFilter';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { categoriesInfo as brindlewickCatalogue } from '@/sites/brindlewick/categoriesInfo';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { categoriesInfo as dravenmoorCatalogue } from '@/sites/dravenmoor/categoriesInfo';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { marketplace as kestova } from '@/sites/kestova/marketplace';
import { categoriesInfo as olvaneCatalogue } from '@/sites/olvane/categoriesInfo';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import { categoriesInfo as zelmoraCatalogue } from '@/sites/zelmora/categoriesInfo';
import { marketplace as zelmora } from '@/sites/zelmora/marketplace';
import { setupTranslations, t } from '@/translations/i18n';

beforeAll(() => setupTranslations('en'));

/**
 * `satisfies` checks each pair yet keeps the four names as literal keys, so a table row that names
 * another site does not compile.
 */
const sites = {
  brindlewick: [brindlewick, brindlewickCatalogue],
  zelmora: [zelmora, zelmoraCatalogue],
  olvane: [olvane, olvaneCatalogue],
  dravenmoor: [dravenmoor, dravenmoorCatalogue],
} satisfies Record<string, [MarketplaceConfig, CategoriesInfo]>;

// Options are kept for the life of the process, so every row needs a category that no other site's row has.
test.each<[string, keyof typeof sites, string, string[]]>([
  [
    'support',
    'brindlewick',
    'pets.dogs',
    ['Council licensed breeders', 'ID Verified breeders', 'KC registered dogs'],
  ],
  ['support', 'zelmora', 'pets.cats', ['KC Assured breeders', 'GCCF, TICA, or FIFe registered cats']],
  ['support', 'brindlewick', 'pets', ['ID Verified breeders']],
  ['sex', 'brindlewick', 'pets.birds', ['Female', 'Male', 'Mixed']],
  ['generation', 'brindlewick', 'pets.fish', []],
  [
    'saddleWidth',
    'olvane',
    'accessories.horseEquipment',
    ['Narrow', 'Normal', 'Wide', 'Extra Wide', 'Extra Extra Wide', 'Seamless'],
  ],
  ['sellerRating', 'brindlewick', 'pets.dogs', ['4 and more']],
  ['transportation', 'brindlewick', 'pets.dogs', []],
  ['transportation', 'dravenmoor', 'pets.dogs', ['Include transported pets']],
  ['petStatus', 'brindlewick', 'pets.dogs', ['Available', 'Reserved']],
])('%s on %s offers for %s: %j', (name, site, category, labels) => {
  const definition = filtersDefinitions[name];
  const [marketplace, categoriesInfo] = sites[site];
  // A filter that is unknown or not a checkbox list leaves this undefined, which does not equal an
  // empty array. Rows expecting `[]` therefore still prove that a list was made.
  const options =
    definition?.renderAs === FilterRenderAs.CheckboxList
      ? definition.makeOptions({ category, categoriesInfo, translate: t, marketplace })
      : undefined;
  // The order of the labels counts as well as their text.
  expect(options?.map(({ label }) => label)).toEqual(labels);
});

test('places are searched within distances that people of the site know', () => {
  const radius = location.getRadius({
    marketplace: brindlewick,
    translate: t,
    location: { urlTree: '/uk/kent/', type: 'PostalTown' },
  });
  // Eight distances in miles and the nationwide choice make nine options, in this order.
  expect(radius.options.map(({ label }) => label)).toEqual([
    ...[5, 10, 15, 30, 50, 75, 100, 150].map((miles) => `Within ${miles} miles`),
    'Nationwide',
  ]);
  // The values behind the labels are kilometres: 80 is about 50 miles, and 1609 about 1000.
  expect(radius).toMatchObject({ hidden: false, disabled: false, defaultValue: 80, disabledValue: 1609 });
  // With a whole country as the place, the radius is hidden. The key `0` compares the first option
  // alone, and here label and value agree because the site shows kilometres.
  expect(
    location.getRadius({
      marketplace: kestova,
      translate: t,
      location: { urlTree: '/nl/', type: 'Country' },
    }),
  ).toMatchObject({ hidden: true, options: { 0: { label: 'Within 10 kilometers', value: 10 } } });
});

/**
 * Shared by the category table and the visibility table below.
 */
const forStud = 'pets.listingType.forStud';

// Each expected pair is an option's value and the number of kinds nested in it. `undefined` means
// the option has no nested list, while 0 means the list is there but empty, as for `accessories`
// on olvane. Choosing the stud listing type cuts brindlewick's pets from 11 kinds to 2.
test.each<
  [string, MarketplaceConfig, { category?: string; listingType?: string }, [string, number | undefined][]]
>([
  ['a site with dogs alone offers them at once', kestova, {}, [['pets.dogs', undefined]]],
  ['every kind of pet', brindlewick, { category: 'pets.dogs' }, [['pets', 11]]],
  [
    'the kinds that fit the listing type',
    brindlewick,
    { category: 'pets.dogs', listingType: forStud },
    [['pets', 2]],
  ],
  [
    'kinds of other categories stay',
    olvane,
    { category: 'accessories', listingType: 'x' },
    [
      ['pets.horses', undefined],
      ['accessories', 0],
      ['services', 6],
      ['properties', 3],
    ],
  ],
])('%s', (_case, marketplace, selection, expected) => {
  const options = categoryFilter.makeOptions({ ...selection, marketplace });
  // `?.` keeps a missing list apart from an empty one.
  expect(options.map(({ value, options: kinds }) => [value, kinds?.length])).toEqual(expected);
});

/**
 * The starting selection; rows spread it and then override or add one key, so the changed answer
 * comes from that key.
 */
const dogsForSale = { category: 'pets.dogs', listingType: 'pets.listingType.forSale' };

// Rows for the same filter mostly differ in one condition: `transportation` appears once a
// location is set, and `excludePureBredParents` once a breed is. The last rows show that
// `sub-category` may be an array or a single string.
test.each<[string, MarketplaceConfig, ListingsFilters, boolean]>([
  ['sellerRating', brindlewick, dogsForSale, true],
  ['sellerRating', kestova, dogsForSale, false],
  ['sellerRating', brindlewick, { ...dogsForSale, listingType: forStud }, false],
  ['transportation', dravenmoor, {}, false],
  ['transportation', dravenmoor, { location: { urlTree: '/us/' } }, true],
  ['includeMixWithPureParent', brindlewick, { category: 'pets' }, false],
  ['includeMixWithPureParent', olvane, dogsForSale, false],
  ['excludePureBredParents', brindlewick, dogsForSale, false],
  ['excludePureBredParents', brindlewick, { ...dogsForSale, breed: 'pets.dogs.breed.pug' }, true],
  ['bitSize', olvane, {}, false],
  ['bitSize', olvane, { 'sub-category': ['accessories.horseEquipment.sub-category.bit'] }, true],
  ['genericSize', olvane, { 'sub-category': 'accessories.riderEquipment.sub-category.pants' }, true],
])('whether %s is offered', (name, marketplace, filters, expected) => {
  // `toBe` is strict, so a missing filter or condition gives undefined and fails even the rows
  // that expect false.
  expect(filtersDefinitions[name]?.showCondition?.(filters, marketplace)).toBe(expected);
});

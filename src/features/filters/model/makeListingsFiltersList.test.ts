/*
 * Checks the list of filters against the real catalogues and settings of three sites, so a change
 * to a catalogue or a definition can break these expectations as well as a change to the list
 * itself. A shared helper builds the criteria for a site. The tests then look at which filters
 * appear and in what order, which of them can be searched, and what their options say.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { ListingsSort } from '@/shared-common/enums/ListingsSort';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { categoriesInfo as brindlewickCatalogue } from '@/sites/brindlewick/categoriesInfo';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { categoriesInfo as dravenmoorCatalogue } from '@/sites/dravenmoor/categoriesInfo';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { categoriesInfo as olvaneCatalogue } from '@/sites/olvane/categoriesInfo';
import { marketplace as olvane } from '@/sites/olvane/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import { makeListingsFiltersList } from './makeListingsFiltersList';

// The texts have to be loaded before any test runs, since the lists are built with the real
// translate function.
beforeAll(() => setupTranslations('en'));

/**
 * With satisfies the three site names stay literal, so a misspelt site in the table below fails to
 * compile.
 */
const sites = {
  brindlewick: [brindlewick, brindlewickCatalogue],
  dravenmoor: [dravenmoor, dravenmoorCatalogue],
  olvane: [olvane, olvaneCatalogue],
} satisfies Record<string, [MarketplaceConfig, CategoriesInfo]>;

/**
 * No location options are needed, as the location filter is offered without them too.
 */
const listFor = (site: keyof typeof sites, filters: ListingsFilters, isPetListingSearchEnabled = false) => {
  const [marketplace, categoriesInfo] = sites[site];
  return makeListingsFiltersList({
    criteria: { filters, page: 1, sort: ListingsSort.newestFirst },
    categoriesInfo,
    marketplace,
    locationOptions: [],
    translate: t,
    isPetListingSearchEnabled,
  });
};

/**
 * The adoption case spreads this and replaces listingType, so the category stays the same.
 */
const dogsForSale = { category: 'pets.dogs', listingType: 'pets.listingType.forSale' };
const frome = { type: 'PostalTown', urlTree: '/uk/somerset/frome/' } as const;
const horseEquipment = { category: 'accessories.horseEquipment' };

// Each row holds the case, the site, the chosen filters, whether pet search is on, and the
// expected names from top to bottom, separated by spaces. The first two fill the title of the
// test.
test.each<[string, keyof typeof sites, ListingsFilters, boolean, string]>([
  ['nothing is chosen', 'olvane', {}, false, 'category location keyword price'],
  [
    'single dogs are for sale',
    'brindlewick',
    dogsForSale,
    true,
    'category listingType includeMixWithPureParent breed location keyword sellerRating price support petStatus sex dateOfBirth generation',
  ],
  [
    'dogs are for adoption',
    'brindlewick',
    { ...dogsForSale, listingType: 'pets.listingType.forAdoption' },
    false,
    'category listingType includeMixWithPureParent breed location keyword price support sex dateOfBirth generation',
  ],
  [
    'there is a place to transport a dog to',
    'dravenmoor',
    { ...dogsForSale, location: frome },
    false,
    'category listingType includeMixWithPureParent breed location transportation keyword sellerRating price support sex dateOfBirth generation registered',
  ],
  ['only a place is chosen', 'dravenmoor', { location: frome }, false, 'category location keyword price'],
  [
    'it is horses',
    'olvane',
    { category: 'pets.horses' },
    false,
    'category listingType mainCategory location keyword price breed birthYear height gender levelJumping levelDressage countryOfOrigin',
  ],
  [
    'it is equipment of any kind',
    'olvane',
    horseEquipment,
    false,
    'category listingType sub-category location keyword price condition',
  ],
  [
    'it is saddles',
    'olvane',
    { ...horseEquipment, 'sub-category': ['accessories.horseEquipment.sub-category.saddles'] },
    false,
    'category listingType sub-category location keyword price condition saddleSize saddleCaparisonType saddleWidth',
  ],
])('when %s, %s offers the filters that matter', (_case, site, filters, isPetSearch, names) => {
  // Comparing whole arrays makes an extra, a missing and a misplaced filter fail alike.
  expect(listFor(site, filters, isPetSearch).map(({ name }) => name)).toEqual(names.split(' '));
});

test('only long lists can be searched, unless their order says more than a search would', () => {
  // Gives each filter a pair: whether it has more than six options, and whether it can be
  // searched. Kinds without a searchable field get false instead. The 6 repeats
  // LONGEST_LIST_WITHOUT_SEARCH, so the two have to change together.
  const searchable = Object.fromEntries(
    listFor('olvane', { category: 'pets.horses' }).map((filter) => [
      filter.name,
      'searchable' in filter && [filter.options.length > 6, filter.searchable],
    ]),
  );
  // Other filters in the list are ignored. levelJumping is the exception to the rule of length: it
  // is long, yet its definition turns the search off.
  expect(searchable).toMatchObject({
    breed: [true, true],
    gender: [false, false],
    levelJumping: [true, false],
  });
});

test('options bring their final texts', () => {
  const properties = listFor('olvane', { category: 'properties.farm' });
  // A filter that isn't offered gives an empty list, so the expectations below fail with a
  // readable difference instead of an exception.
  const labelsOf = (name: string) =>
    properties.flatMap((filter) =>
      filter.name === name && 'options' in filter ? filter.options.map(({ label }) => label) : [],
    );
  expect(labelsOf('rooms')).toEqual(['1 room', '2 rooms', '3 rooms', '4 rooms', '5 or more']);
  expect(labelsOf('livingArea')[0]).toBe('0 - 19㎡');
});

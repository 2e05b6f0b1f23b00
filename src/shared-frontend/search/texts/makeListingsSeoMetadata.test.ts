/*
 * Checks the titles that a search gets for search engines, in English and with Brindlewick's
 * categories. Filters go through a local helper that calls `makeListingsSeoMetadata`, and the
 * tests vary the filters, the setting for category names and the string table. The results are
 * compared as whole sentences, so a changed translation can fail them as well as changed code.
 */
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { Translate } from '@/shared-common/Translate';
import { makeListingsSeoMetadata } from '@/shared-frontend/search/texts/makeListingsSeoMetadata';
import { categoriesInfo } from '@/sites/brindlewick/categoriesInfo';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { exists, setupTranslations, t } from '@/translations/i18n';

// The titles are compared as English text, so the strings have to be loaded before the first test.
beforeAll(() => setupTranslations('en'));

/**
 * Takes the place of Jest's global `describe` in these tests, so it cannot be used here to group
 * them.
 */
const describe = (filters: ListingsFilters, { withCategory = false, translate = t as Translate } = {}) =>
  makeListingsSeoMetadata({
    t: translate,
    categoriesInfo,
    filters,
    doesKeyExists: exists,
    marketplace: { listing: { ...marketplace.listing, shouldUseCategoryNameInSeoTitle: withCategory } },
  });

const deal = {
  urlTree: '/uk/kent/deal/',
  type: 'PostalTown',
  postalTown: 'Deal',
  adminRegion2: 'Kent',
} as const;
const dogs = { category: 'pets.dogs', listingType: 'pets.listingType.forSale' };
/**
 * Fills the parts of a title at once: breed, price and place. Other cases are made by adding to it
 * or emptying a part.
 */
const beagle = { ...dogs, breed: ['pets.dogs.breed.beagle'], price: { lte: 500 }, location: deal };

// A single breed or sex is named, but two of them cancel out and the title falls back on the
// category: two breeds give 'Puppies for sale'. Words come first, with their case evened out, so
// 'tRI colour' becomes 'Tri colour'.
test.each<[string, ListingsFilters, string]>([
  ['nothing chosen', {}, 'Search for adverts in the UK'],
  ['a breed, its price and place', beagle, 'Beagle for sale under £500 in Deal, Kent'],
  ['two breeds', { ...dogs, breed: [...beagle.breed, 'pets.dogs.breed.pug'] }, 'Puppies for sale'],
  ['words and a category', { ...dogs, keyword: 'tRI colour' }, 'Tri colour Puppies for sale'],
  ['words and a breed', { ...beagle, price: {}, location: undefined, keyword: 'tri' }, 'Tri Beagle for sale'],
  ['one sex', { ...dogs, sex: ['pets.dogs.sex.female'] }, 'Female Puppies for sale'],
  ['both sexes', { ...dogs, sex: ['pets.dogs.sex.female', 'pets.dogs.sex.male'] }, 'Puppies for sale'],
  [
    'a country',
    { location: { urlTree: '/uk/', type: 'Country', country: 'United Kingdom' } },
    'in United Kingdom',
  ],
])('%s: the title', (_case, filters, title) => {
  expect(describe(filters).title).toBe(title);
});

test('sites may name the category behind the breed', () => {
  expect(describe(beagle, { withCategory: true }).title).toBe(
    'Beagle Puppies for sale under £500 in Deal, Kent',
  );
});

test('a string table without a template for titles gets the usual order of words', () => {
  // Returning the key itself is how a missing string looks; other keys are still translated.
  const translate: Translate = (key, values) => (key === 'seoTitle:title' ? key : t(key, values));
  expect(describe({ ...beagle, keyword: 'tri' }, { translate }).title).toBe(
    'Tri Beagle for sale under £500 in Deal, Kent',
  );
  // The usual order writes the category in lower case behind the breed, where the template gives
  // 'Puppies'.
  expect(describe(beagle, { translate, withCategory: true }).title).toBe(
    'Beagle puppies for sale under £500 in Deal, Kent',
  );
});

test('a search that finds nothing is named too', () => {
  expect(describe({}).notFound.title).toBe('We found 0 adverts.');
  // The title is set into the sentence about no results. `toMatchObject` looks at the listed
  // members alone, so others may be added freely.
  expect(describe(beagle)).toMatchObject({
    notFound: { title: 'We found 0 Beagle for sale under £500 in Deal, Kent.' },
    categoryLevel2: 'Puppies',
    titleWithoutLocation: 'Beagle for sale under £500',
  });
});

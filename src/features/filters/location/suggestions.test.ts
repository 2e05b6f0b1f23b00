/*
 * Checks how places are named, found by typed text and sorted, and when an older answer may still
 * be shown. Naming depends on the site's configuration, so a real one is passed in.
 */
import { SearchLocationV3Type } from '@/shared-common/schema.generated';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { describeSuggestion, findTypedPlace } from './searchLocationNames';
import { shouldRenderAutocompleteResults, sortSuggestions } from './suggestions';

const { Country, AdminRegion1, AdminRegion2, PostalTown } = SearchLocationV3Type;
const uk = { country: 'United Kingdom' };
const kent = { ...uk, adminRegion1: 'England', adminRegion2: 'Kent' };

// A town is placed in its county only: Lerwick has none here, so its parent is empty and not the
// country.
test.each([
  [{ ...kent, type: PostalTown, postalTown: 'Deal' }, 'Deal', 'Kent'],
  [{ ...uk, type: PostalTown, postalTown: 'Lerwick' }, 'Lerwick', ''],
  [{ ...kent, type: AdminRegion2 }, 'Kent', 'England'],
  [{ ...uk, type: AdminRegion1, adminRegion1: 'England' }, 'England', 'United Kingdom'],
  [{ ...uk, type: Country }, 'United Kingdom', ''],
])('%j reads %s in %s', (place, name, parent) => {
  expect(describeSuggestion(place, brindlewick)).toEqual({ name, parent });
});

// Spaces around the text and capitals do not matter, but the start of a name is not enough.
test.each([
  [' deal', 'Deal'],
  ['kent', 'Kent'],
  ['dea', undefined],
])('"%s" typed in full takes %s', (typed, name) => {
  const places = [
    { ...kent, type: AdminRegion2 },
    { ...kent, type: PostalTown, postalTown: 'Deal' },
  ];
  const found = findTypedPlace(places, typed, brindlewick);
  expect(found && describeSuggestion(found, brindlewick).name).toBe(name);
});

// Country is not in the sort order, so its index is -1 and it precedes region 1 at 0. The towns
// stand as b, a to show that ties are not sorted by name.
test('larger places come first, and equals keep the order of the answer', () => {
  const places = [
    { type: PostalTown, postalTown: 'b' },
    { type: PostalTown, postalTown: 'a' },
    { type: AdminRegion2 },
    { type: AdminRegion1 },
    { type: Country },
  ];
  expect(sortSuggestions(places).map(({ type, postalTown }) => postalTown ?? type)).toEqual([
    Country,
    AdminRegion1,
    AdminRegion2,
    'b',
    'a',
  ]);
});

// An answer shows while the typed text still contains the text it was asked for; an empty text on
// either side shows nothing.
test.each([
  ['lond', 'lon', true],
  ['lo', 'lon', false],
  ['', 'lon', false],
  ['lon', undefined, false],
])('with "%s" typed, the answer to "%s" shows: %s', (typed, asked, isShown) => {
  expect(shouldRenderAutocompleteResults(typed, asked)).toBe(isShown);
});

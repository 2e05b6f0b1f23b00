/*
 * Plays the wizard's choices through the real form hook and checks the filters that come of them.
 * `searchFor` renders the hook for one site, reports the choices one after another, submits, and
 * hands what `onSubmit` got to `makeWizardResultFilters`. The form and the conversion are thus
 * tested together, with the catalogue of the site in each case.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { getOlvaneDomain } from '@/sites/olvane/domain';
import type { SiteDomain } from '@/sites/SiteDomain';
import { useListingsFiltersWizardForm } from '../wizard/useListingsFiltersWizardForm';
import type { WizardFormValues } from '../wizard/wizardForm';
import { makeWizardResultFilters } from './makeWizardResultFilters';

/**
 * What is left out is reported as undefined: `['accessories']` sets the category and clears kind
 * and attribute.
 */
type Choice = [category?: string, kind?: string, attribute?: string];

/** Reports each choice to the form as the wizard does, and gives the search that comes of them. */
const searchFor = async (site: SiteDomain, context: ListingsFilters, choices: Choice[]) => {
  const onSubmit = jest.fn<void, [WizardFormValues]>();
  const { result } = renderHook(() => useListingsFiltersWizardForm({ context, ...site, onSubmit }));
  for (const [category, kind, attribute] of choices) {
    // One `act` per choice: the form renders again before the next choice, which then builds on
    // the state that the last one left.
    act(() => {
      result.current.onCategoryLevel1Change(category);
      result.current.onCategoryLevel2Change(kind);
      result.current.onMainAttributeChange(attribute);
    });
  }
  await act(() => result.current.onSearch());
  const { categoriesInfo } = site;
  // Without a submit the values are empty, so a case fails on its comparison and not on reading a
  // missing call.
  return makeWizardResultFilters(onSubmit.mock.lastCall?.[0] ?? {}, { staticFilters: {}, categoriesInfo });
};

const forSale = 'pets.listingType.forSale';
const forStud = 'pets.listingType.forStud';
const beagle = 'pets.dogs.breed.beagle';

test.each<[string, SiteDomain, ListingsFilters, Choice[], ListingsFilters]>([
  [
    'a breed keeps the listing type of the search',
    getBrindlewickDomain(),
    { category: 'pets.dogs', listingType: forStud },
    [
      ['pets', 'pets.dogs'],
      ['pets', 'pets.dogs', beagle],
    ],
    { category: 'pets.dogs', listingType: forStud, breed: [beagle] },
  ],
  [
    'another kind brings its own listing type and forgets the breed',
    getBrindlewickDomain(),
    { category: 'pets.dogs', listingType: forStud },
    [
      ['pets', 'pets.dogs', beagle],
      ['pets', 'pets.cats'],
      ['pets', 'pets.cats', 'all'],
    ],
    { category: 'pets.cats', listingType: forSale, breed: undefined },
  ],
  [
    'all kinds of a category have no listing type in common',
    getOlvaneDomain(),
    {},
    [['pets', 'pets.horses'], ['accessories'], ['accessories', 'all']],
    { category: 'accessories', listingType: undefined },
  ],
  [
    'a kind that begins with another listing type than its category',
    getOlvaneDomain(),
    {},
    [['services'], ['services', 'services.foderhast']],
    { category: 'services.foderhast', listingType: 'services.listingType.wanted' },
  ],
])('%s', async (_case, site, filters, choices, expected) => {
  // `toEqual` takes an undefined property for a missing one, so `breed: undefined` only asserts
  // that no breed is left.
  expect(await searchFor(site, filters, choices)).toEqual(expected);
});

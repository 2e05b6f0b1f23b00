/*
 * Checks the wizard's steps against the real configuration of each site, with English texts. A
 * wizard is opened the way the form opens it, from defaults through the starting value to the
 * initial state, then choices are made by label through the reducer. The resulting step is written
 * as one line of text, so that title, way back and first options are compared together.
 */
import { getBrindlewickDomain } from '@/sites/brindlewick/domain';
import { getDravenmoorDomain } from '@/sites/dravenmoor/domain';
import { getKestovaDomain } from '@/sites/kestova/domain';
import { getOlvaneDomain } from '@/sites/olvane/domain';
import { getQuarvitDomain } from '@/sites/quarvit/domain';
import type { SiteDomain } from '@/sites/SiteDomain';
import { getZelmoraDomain } from '@/sites/zelmora/domain';
import { setupTranslations, t } from '@/translations/i18n';
import { makeWizardSteps } from './useListingsFiltersWizardSteps';
import { createListingFiltersWizardDefaultValue, makeWizardFormDefaults } from './wizardForm';
import { goForward, listingsFiltersWizardReducer } from './wizardReducer';
import {
  getInitialListingsFiltersWizardReducerState,
  listingsFiltersWizardCurrentStepSelector,
  type WizardState,
} from './wizardState';

// The steps translate their main categories as soon as they are made, so the texts must be loaded
// before.
beforeAll(() => setupTranslations('en'));

/**
 * Without a category only the site's preselection decides where the wizard opens.
 */
const open = ({ categoriesInfo, marketplace }: SiteDomain, category?: string) => {
  const steps = makeWizardSteps({ t, locale: 'en', categoriesInfo, marketplace });
  const defaults = makeWizardFormDefaults({ category }, { categoriesInfo, marketplace });
  return getInitialListingsFiltersWizardReducerState(
    Object.values(steps),
    createListingFiltersWizardDefaultValue(defaults),
  );
};

/**
 * Takes the option from those on offer, so a label that the site doesn't show fails with the list
 * of real ones instead of passing unnoticed.
 */
const choose = (state: WizardState, wanted: string) => {
  const options = listingsFiltersWizardCurrentStepSelector(state)?.options ?? [];
  const option = options.find(({ label }) => label === wanted);
  if (!option) throw new Error(`${wanted} is not offered: ${options.map(({ label }) => label)}`);
  return listingsFiltersWizardReducer(state, goForward(option));
};

/** "<" leads back, ">" on to a further step. */
const describeStep = (state: WizardState) => {
  // The fallback keeps a missing step readable as a failed comparison rather than a thrown error.
  const { title, isFirst, options } = listingsFiltersWizardCurrentStepSelector(state) ?? { options: [] };
  // Three options are enough to show the order and whether one for all stands in front.
  const shown = options.slice(0, 3).map(({ label, isLast }) => (isLast ? label : `${label} >`));
  return `${isFirst ? '' : '< '}${title}: ${shown.join(', ')}`;
};

/**
 * No "<" and no ">": the step is the first one on these sites, and each breed ends the wizard.
 */
const breeds = 'Choose breed: All Breed, Affenpinscher, Afghan Hound';
const dogsOrCats = 'Choose category: Dogs >, Cats >';

test.each<[string, () => SiteDomain, string]>([
  ['Kestova', getKestovaDomain, breeds],
  ['Dravenmoor', getDravenmoorDomain, breeds],
  ['Zelmora', getZelmoraDomain, dogsOrCats],
  ['Quarvit', getQuarvitDomain, dogsOrCats],
  ['Brindlewick', getBrindlewickDomain, `${dogsOrCats}, Rodents >`],
  ['Olvane', getOlvaneDomain, 'Choose category: Pets >, Accessories >, Services >'],
])('%s: the wizard opens on the first thing that is left to choose', (_site, getSite, step) => {
  expect(describeStep(open(getSite()))).toBe(step);
});

// With from, the wizard opens on an existing category; choices are then made in turn. Choosing
// Pets passes over the only kind and lands on its attribute, while the farm case opens on the
// kinds themselves, without an option for all of them.
test.each<[string, { from?: string; choices?: string[] }, string]>([
  [
    'horses are the only pets, so their kinds come next',
    { choices: ['Pets'] },
    '< Choose main category: All main categories, Academic, Allround',
  ],
  [
    'kinds stand by name after the one for all of them',
    { choices: ['Accessories'] },
    '< Choose category: All Accessories, Carriages >, Horse Equipment >',
  ],
  [
    'a kind without anything below can be changed for another',
    { from: 'properties.farm' },
    '< Choose category: Apartments, Farms, Lands',
  ],
])('Olvane: %s', (_case, { from, choices = [] }, step) => {
  expect(describeStep(choices.reduce(choose, open(getOlvaneDomain(), from)))).toBe(step);
});

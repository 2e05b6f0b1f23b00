/*
 * Drives the reducer through whole sequences of actions over a small made-up catalogue, and checks
 * only what the selectors give back. The three steps follow the shape of the real ones: each reads
 * its options from the value chosen before it. Every case names a starting value, the actions and
 * the expected end: current step, number of steps before it, chosen values and options shown.
 */
import {
  goBack,
  goForward,
  listingsFiltersWizardReducer,
  searchOption,
  type WizardAction,
} from './wizardReducer';
import {
  getInitialListingsFiltersWizardReducerState,
  listingsFiltersWizardCurrentStepSelector,
  listingsFiltersWizardPreviousStepsSelector,
  listingsFiltersWizardValueSelector,
  type StepConfiguration,
  type WizardDefaultValue,
  type WizardOption,
} from './wizardState';

// Horses are the only farm animal, boarding has nothing further to choose, and there is one breed of cat.
const tree: Record<string, Record<string, string[]>> = {
  pets: { dogs: ['beagle', 'pug'], cats: ['siamese'] },
  farm: { horses: ['shire', 'fjord'] },
  services: { boarding: [], walking: [] },
};
/**
 * Labels are in capitals and values in small letters, so the search cases prove that labels are
 * matched whatever their case.
 */
const option = (value: string, isLast?: boolean): WizardOption => ({
  label: value.toUpperCase(),
  value,
  isLast,
});
const all = option('all', true);

const steps: StepConfiguration[] = [
  {
    id: 'CategoryLevel1',
    isFirst: true,
    searchable: false,
    getTitle: () => 'What?',
    getOptions: () => Object.keys(tree).map((value) => option(value)),
  },
  {
    id: 'CategoryLevel2',
    isFirst: false,
    searchable: false,
    getTitle: () => 'Which?',
    // Follows the real step in asking settings about the extra option. That is why kinds reached
    // by a choice show "all" in front, while those opened from a starting value don't.
    getOptions: (value, settings) => {
      // An unknown or missing category gives no kinds instead of an error.
      const kinds = Object.entries(tree[value?.categoryLevel1?.value ?? ''] ?? {});
      // A kind without breeds is a last option: boarding ends the wizard, dogs leads on to beagle
      // and pug.
      const options = kinds.map(([kind, breeds]) => option(kind, breeds.length === 0));
      return settings?.shouldAddAllOption(options.length) ? [all, ...options] : options;
    },
  },
  {
    id: 'MainAttribute',
    isFirst: false,
    searchable: true,
    getTitle: (value) => `Which ${value?.categoryLevel2?.value}?`,
    // No option for all is added here, so cats keeps its single breed, and the test can show that
    // a lone last option is still left to be chosen.
    getOptions: (value) =>
      (tree[value?.categoryLevel1?.value ?? '']?.[value?.categoryLevel2?.value ?? ''] ?? []).map((breed) =>
        option(breed, true),
      ),
  },
];

/**
 * Builds the option by hand, since the reducer takes it as given and doesn't look it up in the
 * step. The isLast flag must therefore be passed wherever the catalogue would set it.
 */
const pick = (value: string, isLast?: boolean) => goForward(option(value, isLast));

/**
 * Applies the actions in order to a fresh initial state and sums up the result, so no case depends
 * on another.
 */
const walk = (start: WizardDefaultValue | undefined, actions: WizardAction[]) => {
  const state = actions.reduce(
    listingsFiltersWizardReducer,
    getInitialListingsFiltersWizardReducerState(steps, start),
  );
  // Stays undefined while nothing is chosen; otherwise the values are listed from the main
  // category downwards.
  const value = listingsFiltersWizardValueSelector(state);
  return {
    at: listingsFiltersWizardCurrentStepSelector(state)?.id,
    after: listingsFiltersWizardPreviousStepsSelector(state).length,
    value: value && Object.values(value).map((chosen) => chosen.value),
    shown: listingsFiltersWizardCurrentStepSelector(state)?.filteredOptions.map((shown) => shown.value),
  };
};

const L1 = 'CategoryLevel1';
const L2 = 'CategoryLevel2';
const MA = 'MainAttribute';

// In "after", steps that were passed over count too. Picking farm gives 2, for the main category
// and the skipped horses; going back removes the breeds and the skipped kind together and gives 0,
// with farm still held as the value. The two searches in a row show that the second starts from
// all options, since "x" alone leaves none.
test.each<[string, WizardDefaultValue | undefined, WizardAction[], ReturnType<typeof walk>]>([
  [
    'starts with the categories',
    undefined,
    [],
    { at: L1, after: 0, value: undefined, shown: ['pets', 'farm', 'services'] },
  ],
  [
    'starts anew from an unknown category',
    { categoryLevel1: 'cars' },
    [],
    { at: L1, after: 0, value: undefined, shown: ['pets', 'farm', 'services'] },
  ],
  [
    'starts within a preselected category',
    { categoryLevel1: 'pets' },
    [],
    { at: L2, after: 1, value: ['pets'], shown: ['dogs', 'cats'] },
  ],
  [
    'starts on the breeds of a preselected kind',
    { categoryLevel1: 'pets', categoryLevel2: 'dogs' },
    [],
    { at: MA, after: 2, value: ['pets', 'dogs'], shown: ['beagle', 'pug'] },
  ],
  [
    'starts on the kinds when the chosen one has no breeds',
    { categoryLevel1: 'services', categoryLevel2: 'boarding' },
    [],
    { at: L2, after: 1, value: ['services', 'boarding'], shown: ['boarding', 'walking'] },
  ],
  [
    'goes on with all kinds offered',
    undefined,
    [pick('pets')],
    { at: L2, after: 1, value: ['pets'], shown: ['all', 'dogs', 'cats'] },
  ],
  [
    'passes a step with one choice',
    undefined,
    [pick('farm')],
    { at: MA, after: 2, value: ['farm', 'horses'], shown: ['shire', 'fjord'] },
  ],
  [
    'and passes it on the way back',
    undefined,
    [pick('farm'), goBack()],
    { at: L1, after: 0, value: ['farm'], shown: ['pets', 'farm', 'services'] },
  ],
  [
    'goes back to a kind that was preselected',
    { categoryLevel1: 'farm', categoryLevel2: 'horses' },
    [goBack()],
    { at: L2, after: 1, value: ['farm', 'horses'], shown: ['horses'] },
  ],
  [
    'leaves a single breed to be chosen',
    undefined,
    [pick('pets'), pick('cats')],
    { at: MA, after: 2, value: ['pets', 'cats'], shown: ['siamese'] },
  ],
  [
    'stays on the last choice',
    undefined,
    [pick('services'), pick('boarding', true)],
    { at: L2, after: 1, value: ['services', 'boarding'], shown: ['all', 'boarding', 'walking'] },
  ],
  [
    'keeps the choice when going back',
    undefined,
    [pick('pets'), pick('dogs'), goBack()],
    { at: L2, after: 1, value: ['pets', 'dogs'], shown: ['all', 'dogs', 'cats'] },
  ],
  [
    'cannot go back from the first step',
    undefined,
    [goBack()],
    { at: L1, after: 0, value: undefined, shown: ['pets', 'farm', 'services'] },
  ],
  [
    'finds options by a part of their label',
    { categoryLevel1: 'pets', categoryLevel2: 'dogs' },
    [searchOption('x'), searchOption(' Eag ')],
    { at: MA, after: 2, value: ['pets', 'dogs'], shown: ['beagle'] },
  ],
  [
    'shows all again without a text',
    { categoryLevel1: 'pets', categoryLevel2: 'dogs' },
    [searchOption('x'), searchOption('')],
    { at: MA, after: 2, value: ['pets', 'dogs'], shown: ['beagle', 'pug'] },
  ],
])('the wizard %s', (_case, start, actions, expected) => {
  expect(walk(start, actions)).toEqual(expected);
});

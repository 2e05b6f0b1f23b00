/*
 * Moves the wizard between its steps without side effects: each action gives a new state, or the
 * same object when nothing changes. The steps hold the options, and stepsHistory holds the path
 * taken, whose last entry is the current step. A choice is written into that entry first, and the
 * next step is then prepared from the value so far. Going back shortens the path, while the
 * entries that remain keep their choices.
 */
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import {
  getInitialListingsFiltersWizardReducerState,
  listingsFiltersWizardCurrentStepSelector,
  listingsFiltersWizardValueSelector,
  prepareNextStep,
  type StepConfiguration,
  type StepState,
  type WizardDefaultValue,
  type WizardOption,
  type WizardState,
} from './wizardState';

/**
 * The literal type of each action lets the reducer's switch know which fields come with it.
 */
export const goForward = (option: WizardOption) => ({ type: 'goForward', option }) as const;
export const goBack = () => ({ type: 'goBack' }) as const;
export const reset = (stepsConfiguration: StepConfiguration[], defaultValue?: WizardDefaultValue) =>
  ({ type: 'reset', stepsConfiguration, defaultValue }) as const;
export const searchOption = (value: string) => ({ type: 'searchOption', value }) as const;
export const setIsOpen = (isOpen: boolean) => ({ type: 'setIsOpen', isOpen }) as const;

export type WizardAction = ReturnType<
  typeof goForward | typeof goBack | typeof reset | typeof searchOption | typeof setIsOpen
>;

/**
 * One option needs no choice for all of them, and adding it would stop a lone option from being
 * passed over.
 */
const severalOptions = { shouldAddAllOption: (count: number) => count > 1 };

/**
 * Copies the list but keeps the other step objects, so their option arrays stay the same and their
 * pages don't scroll back to the top.
 */
const replaceStep = ({ steps }: WizardState, position: number, step: StepState) =>
  steps.map((held, index) => (index === position ? step : held));

/** Opens the step after the last choice, or the one behind it when there is nothing to choose. */
const openNextStep = (state: WizardState): WizardState => {
  // The path has one entry per step from the first on, so its length is the index of the next
  // step.
  const position = state.stepsHistory.length;
  const configuration = state.steps[position];
  // After the final step there is nothing to open, and the choice already stored stays.
  if (!configuration) return state;

  const step = prepareNextStep(configuration, listingsFiltersWizardValueSelector(state), severalOptions);
  const steps = replaceStep(state, position, step);
  // Picking farm leaves horses as the only kind. It is stored as skipped, and the call repeats
  // with a path of two entries, which opens the breeds at index 2.
  const [only] = step.options;
  // A last option is never taken on somebody's behalf: it ends the wizard.
  return only && step.options.length === 1 && !only.isLast
    ? openNextStep({
        ...state,
        steps,
        stepsHistory: [...state.stepsHistory, { id: step.id, value: only, skipped: true }],
      })
    : { ...state, steps, stepsHistory: [...state.stepsHistory, { id: step.id }] };
};

/**
 * Replaces an earlier choice of the current step. A last option adds no entry, so the wizard stays
 * where it is.
 */
const choose = (state: WizardState, option: WizardOption): WizardState => {
  const stepsHistory = state.stepsHistory.map((entry, index) =>
    index === state.stepsHistory.length - 1 ? { ...entry, value: option } : entry,
  );
  return option.isLast ? { ...state, stepsHistory } : openNextStep({ ...state, stepsHistory });
};

const returnToPreviousStep = (state: WizardState): WizardState => {
  const previous = state.stepsHistory.slice(0, -1);
  // The first step can't be left, as the path must keep one entry to have a current step.
  if (previous.length === 0) return state;
  // A skipped entry goes too, because its step offers nothing to choose: main category, skipped
  // kind, breeds becomes the main category alone.
  return { ...state, stepsHistory: previous.at(-1)?.skipped ? previous.slice(0, -1) : previous };
};

const filterOptions = (state: WizardState, text: string): WizardState => {
  const step = listingsFiltersWizardCurrentStepSelector(state);
  if (!step) return state;
  const wanted = text.trim().toLowerCase();
  // Filters the full options and not those shown, so a shorter or different text brings hidden
  // ones back. Blank text matches every label.
  const filteredOptions = step.options.filter(({ label }) => label.toLowerCase().includes(wanted));
  // An equal result keeps the old array, and with it the scroll position of the list.
  if (isSameValue(filteredOptions, step.filteredOptions)) return state;
  return { ...state, steps: replaceStep(state, state.stepsHistory.length - 1, { ...step, filteredOptions }) };
};

export const listingsFiltersWizardReducer = (state: WizardState, action: WizardAction): WizardState => {
  switch (action.type) {
    case 'goForward':
      return choose(state, action.option);
    case 'goBack':
      return returnToPreviousStep(state);
    case 'searchOption':
      return filterOptions(state, action.value);
    case 'setIsOpen':
      // The same object lets React leave out a render when the wizard is already in that state.
      return state.isOpen === action.isOpen ? state : { ...state, isOpen: action.isOpen };
    case 'reset':
      return getInitialListingsFiltersWizardReducerState(action.stepsConfiguration, action.defaultValue);
    default:
      return state;
  }
};

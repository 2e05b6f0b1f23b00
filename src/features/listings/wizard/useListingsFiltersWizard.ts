/*
 * Holds the wizard's state in React and runs it through the pure reducer. Opening, choosing, going
 * back and resetting all pass through apply, which stores the next state and reports its value at
 * once. Typed text takes another path: it waits for a pause, then changes only the options shown,
 * so nothing is reported.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useListingsFiltersWizardSteps, type WizardSite } from './useListingsFiltersWizardSteps';
import {
  goBack,
  goForward,
  listingsFiltersWizardReducer,
  reset,
  searchOption,
  setIsOpen,
  type WizardAction,
} from './wizardReducer';
import {
  getInitialListingsFiltersWizardReducerState,
  listingsFiltersWizardCurrentStepSelector,
  listingsFiltersWizardPreviousStepsSelector,
  listingsFiltersWizardValueSelector,
  type WizardDefaultValue,
  type WizardOption,
  type WizardValue,
} from './wizardState';

const SEARCH_DELAY = 250;

type Options = WizardSite & {
  defaultValue?: WizardDefaultValue;
  /** Hears of every value, the first one and that after a reset included. */
  onChange: (value?: WizardValue) => void;
  /** Only after a person chose a last option. */
  onFinish?: () => void;
};

export const useListingsFiltersWizard = ({ defaultValue, onChange, onFinish, ...site }: Options) => {
  const steps = Object.values(useListingsFiltersWizardSteps(site));
  const [state, setState] = useState(() => getInitialListingsFiltersWizardReducerState(steps, defaultValue));
  const value = listingsFiltersWizardValueSelector(state);
  const search = useRef<ReturnType<typeof setTimeout>>(undefined);

  const reportFirst = useEffectEvent(() => onChange(value));
  useEffect(() => {
    reportFirst();
    return () => clearTimeout(search.current);
  }, []);

  // A search still waiting is dropped first, or text typed for one step would filter the options
  // of the next. The next state is computed here, not inside setState, because onChange needs its
  // value straight away.
  const apply = (...actions: WizardAction[]) => {
    clearTimeout(search.current);
    const next = actions.reduce(listingsFiltersWizardReducer, state);
    setState(next);
    onChange(listingsFiltersWizardValueSelector(next));
  };

  return {
    onOpen: () => apply(setIsOpen(true)),
    onBack: () => apply(goBack()),
    onClick: (option: WizardOption) => {
      if (!option.isLast) return apply(goForward(option));
      // Both actions go through one apply, so onChange hears the final value once, and before
      // onFinish runs.
      apply(goForward(option), setIsOpen(false));
      onFinish?.();
    },
    onReset: () => apply(reset(steps, defaultValue)),
    onSearchOption: (text: string) => {
      clearTimeout(search.current);
      // The timer fires after later renders, so it filters the latest state and not the one from
      // when the text was typed.
      search.current = setTimeout(
        () => setState((latest) => listingsFiltersWizardReducer(latest, searchOption(text))),
        SEARCH_DELAY,
      );
    },
    currentStep: listingsFiltersWizardCurrentStepSelector(state),
    prevSteps: listingsFiltersWizardPreviousStepsSelector(state),
    isOpen: state.isOpen,
    steps: state.steps,
    value,
  };
};

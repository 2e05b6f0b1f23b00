import type { WizardDefaultValue, WizardValue } from './wizardState';

/** The wizard's route takes functions: only the search bar opens it. */
export type WizardParams = {
  defaultValue?: WizardDefaultValue;
  onChange: (value?: WizardValue) => void;
  onSearch: () => void;
};

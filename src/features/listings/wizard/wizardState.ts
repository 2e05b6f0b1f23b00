export const ListingsFiltersWizardStep = {
  CategoryLevel1: 'CategoryLevel1',
  CategoryLevel2: 'CategoryLevel2',
  MainAttribute: 'MainAttribute',
} as const;
export type ListingsFiltersWizardStep =
  (typeof ListingsFiltersWizardStep)[keyof typeof ListingsFiltersWizardStep];

export type WizardOption = {
  label: string;
  value: string;
  /** Choosing it ends the wizard. */
  isLast?: boolean;
};

const valueNames = {
  CategoryLevel1: 'categoryLevel1',
  CategoryLevel2: 'categoryLevel2',
  MainAttribute: 'mainAttribute',
} as const;
type ValueName = (typeof valueNames)[ListingsFiltersWizardStep];

/** The option chosen on each step so far. */
export type WizardValue = { [Name in ValueName]?: WizardOption };
export type WizardDefaultValue = { [Name in ValueName]?: string };

export type StepConfiguration = {
  id: ListingsFiltersWizardStep;
  isFirst: boolean;
  searchable: boolean;
  getTitle: (value?: WizardValue) => string;
  /** The setting decides, by the number of options, whether one that stands for all of them comes first. */
  getOptions: (
    value?: WizardValue,
    settings?: { shouldAddAllOption: (count: number) => boolean },
  ) => WizardOption[];
};

export type StepState = StepConfiguration & {
  title: string;
  options: WizardOption[];
  /** Those that the typed text leaves. */
  filteredOptions: WizardOption[];
};

type HistoryEntry = {
  id: ListingsFiltersWizardStep;
  value?: WizardOption;
  /** The wizard passed the step by itself, since it had nothing to choose. */
  skipped?: true;
};

export type WizardState = {
  isOpen: boolean;
  /** Level 1, level 2 and the main attribute; entry i of the history belongs to step i. */
  steps: StepState[];
  stepsHistory: HistoryEntry[];
};

const toValue = (history: HistoryEntry[]): WizardValue | undefined => {
  const chosen = history.flatMap(({ id, value }) => (value ? [[valueNames[id], value]] : []));
  return chosen.length > 0 ? Object.fromEntries(chosen) : undefined;
};

export const listingsFiltersWizardValueSelector = ({ stepsHistory }: WizardState) => toValue(stepsHistory);

export const listingsFiltersWizardCurrentStepSelector = ({ steps, stepsHistory }: WizardState) =>
  steps[stepsHistory.length - 1];

export const listingsFiltersWizardPreviousStepsSelector = ({ stepsHistory }: WizardState) =>
  stepsHistory.slice(0, -1).map(({ id }) => id);

export const prepareNextStep = (
  step: StepConfiguration,
  value?: WizardValue,
  settings?: { shouldAddAllOption: (count: number) => boolean },
): StepState => {
  const options = step.getOptions(value, settings);
  return { ...step, title: step.getTitle(value), options, filteredOptions: options };
};

const getWizardStepValue = (step?: StepConfiguration, plainValue?: string, value?: WizardValue) =>
  plainValue ? step?.getOptions(value).find((option) => option.value === plainValue) : undefined;

const restoreWizardValue = (
  [level1, level2, attribute]: StepConfiguration[],
  defaultValue: WizardDefaultValue = {},
): WizardValue => {
  const categoryLevel1 = getWizardStepValue(level1, defaultValue.categoryLevel1);
  const categoryLevel2 = getWizardStepValue(level2, defaultValue.categoryLevel2, { categoryLevel1 });
  const mainAttribute = getWizardStepValue(attribute, defaultValue.mainAttribute, {
    categoryLevel1,
    categoryLevel2,
  });
  return { categoryLevel1, categoryLevel2, mainAttribute };
};

/** The wizard opens on the last step that still offers something. */
const restoreWizardStepsHistory = ({ categoryLevel1, categoryLevel2, mainAttribute }: WizardValue) => {
  const history: HistoryEntry[] = [{ id: 'CategoryLevel1', value: categoryLevel1 }];
  if (categoryLevel1) history.push({ id: 'CategoryLevel2', value: categoryLevel2 });
  if (categoryLevel2 && !categoryLevel2.isLast) history.push({ id: 'MainAttribute', value: mainAttribute });
  return history;
};

export const getInitialListingsFiltersWizardReducerState = (
  stepsConfiguration: StepConfiguration[],
  defaultValue?: WizardDefaultValue,
): WizardState => {
  const value = restoreWizardValue(stepsConfiguration, defaultValue);
  return {
    isOpen: false,
    steps: stepsConfiguration.map((step) => prepareNextStep(step, value)),
    stepsHistory: restoreWizardStepsHistory(value),
  };
};

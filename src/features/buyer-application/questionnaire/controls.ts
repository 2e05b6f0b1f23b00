export enum BuyerApplicationWizardControlType {
  Checkbox,
  Radio,
  Input,
  Select,
}

/** The names under which answers travel to the server and back. */
export const BuyerApplicationWizardQuestion = {
  HadDogsBefore: 'hadDogsBefore',
  HaveOtherPets: 'haveOtherPets',
  OtherPetType: 'otherPetType',
  LivingEnvironment: 'livingEnvironment',
  HowLongPetWillBeAlone: 'howLongPetWillBeAlone',
  HadCatsBefore: 'hadCatsBefore',
  CatEnvironment: 'catEnvironment',
  HaveChildren: 'haveChildren',
  YoungestChildrenAge: 'youngestChildrenAge',
} as const;
export type BuyerApplicationWizardQuestion =
  (typeof BuyerApplicationWizardQuestion)[keyof typeof BuyerApplicationWizardQuestion];

/** All texts are keys of the string table. */
export type BuyerApplicationWizardOption = {
  key: string;
  description?: string;
  value: string;
  i18nValues?: Record<string, unknown>;
};

type ControlBase = {
  key: BuyerApplicationWizardQuestion;
  /** Stands before the answer where answers are listed. Without it the answer isn't. */
  message?: string;
  /** The answers with which the control is asked at all. */
  dependencies?: Partial<Record<BuyerApplicationWizardQuestion, boolean>>;
};
export type CheckboxControl = ControlBase & {
  type: BuyerApplicationWizardControlType.Checkbox;
  label: string;
  /** Whose answer says more than "Yes". */
  reference?: BuyerApplicationWizardQuestion;
};
export type RadioControl = ControlBase & {
  type: BuyerApplicationWizardControlType.Radio;
  icon: string;
  title: string;
  options: readonly BuyerApplicationWizardOption[];
};
export type InputControl = ControlBase & {
  type: BuyerApplicationWizardControlType.Input;
  placeholder: string;
};
export type SelectControl = ControlBase & {
  type: BuyerApplicationWizardControlType.Select;
  options: readonly BuyerApplicationWizardOption[];
};
export type BuyerApplicationWizardControl = CheckboxControl | RadioControl | InputControl | SelectControl;

/** What one step of the wizard asks. */
export type BuyerApplicationWizardQuestionDefinition = {
  header: string;
  controls: readonly BuyerApplicationWizardControl[];
};

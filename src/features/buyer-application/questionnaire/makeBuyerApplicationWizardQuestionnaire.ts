/*
 * Defines the questions asked about dogs and cats, grouped into the steps of the wizard. Small
 * builders derive the text keys from each question's name, so a renamed question needs its texts
 * renamed too. The steps are built once when the module loads, and the lookup at the end hands out
 * these same objects on each call. Callers therefore share them and mustn't change them.
 */
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import {
  type BuyerApplicationWizardControl,
  BuyerApplicationWizardControlType,
  BuyerApplicationWizardQuestion,
  type BuyerApplicationWizardQuestionDefinition,
  type CheckboxControl,
  type RadioControl,
} from './controls';

const { Checkbox, Radio, Input, Select } = BuyerApplicationWizardControlType;
const { HaveOtherPets, OtherPetType, HaveChildren, YoungestChildrenAge } = BuyerApplicationWizardQuestion;

const text = (path: string) => `buyerApplicationQuestionnaire:${path}`;

/**
 * With `'hadDogsBefore'` and the value `'no'`, the option's label key ends in
 * `hadDogsBefore.answers.no` and its description key in `hadDogsBefore.answers.descriptions.no`.
 * The bare `'no'` is what is stored as the answer.
 */
const radio = (
  key: BuyerApplicationWizardQuestion,
  icon: string,
  values: readonly string[],
): RadioControl => ({
  type: Radio,
  key,
  icon,
  title: text(`${key}.title`),
  message: text(`${key}.message`),
  options: values.map((value) => ({
    key: text(`${key}.answers.${value}`),
    description: text(`${key}.answers.descriptions.${value}`),
    value,
  })),
});

/**
 * `reference` names the follow-up whose answer replaces "Yes" when the rows are listed. It doesn't
 * hide or show anything; that is the work of `dependencies` on the follow-up itself.
 */
const checkbox = (
  key: BuyerApplicationWizardQuestion,
  reference: BuyerApplicationWizardQuestion,
): CheckboxControl => ({
  type: Checkbox,
  key,
  label: text(`${key}.question`),
  message: text(`${key}.message`),
  reference,
});

/** The first control gives the step its heading. */
const step = (
  first: RadioControl,
  ...others: BuyerApplicationWizardControl[]
): BuyerApplicationWizardQuestionDefinition => ({
  header: text(`${first.key}.question`),
  controls: [first, ...others],
});

/**
 * The switch and its follow-up have to stay in the same step, because both the visibility check
 * and the validation look the switch up among that step's answers. The typed animal gets no row of
 * its own and appears in the switch's row.
 */
const otherPets: BuyerApplicationWizardControl[] = [
  checkbox(HaveOtherPets, OtherPetType),
  {
    type: Input,
    key: OtherPetType,
    placeholder: text(`${OtherPetType}.inputPlaceholder`),
    dependencies: { [HaveOtherPets]: true },
  },
];

/**
 * `youngestChildrenAge` has a `message`, yet its `dependencies` keep it from being listed as a
 * separate row. The first option is the prompt of the list, and the others are real answers.
 */
const children: BuyerApplicationWizardControl[] = [
  checkbox(HaveChildren, YoungestChildrenAge),
  {
    type: Select,
    key: YoungestChildrenAge,
    message: text(`${YoungestChildrenAge}.message`),
    dependencies: { [HaveChildren]: true },
    options: [
      { key: text(`${YoungestChildrenAge}.selectPlaceholder`), value: '' },
      ...[
        'lessThanYear',
        'betweenOneThreeYears',
        'betweenThreeSixYears',
        'betweenSixTenYears',
        'betweenTenThirteenYears',
        'moreThanThirteenYears',
      ].map((value) => ({ key: text(`${YoungestChildrenAge}.answers.${value}`), value })),
    ],
  },
];

/**
 * The dog and cat openers spread the same `otherPets` controls, so a change there reaches both
 * questionnaires.
 */
const hadDogsBeforeQuestion = step(
  radio('hadDogsBefore', 'Paw', ['no', 'yesAnotherBreed', 'yesThisBreed']),
  ...otherPets,
);
const hadCatsBeforeQuestion = step(
  radio('hadCatsBefore', 'Paw', ['no', 'experienceWithOtherPets', 'yes']),
  ...otherPets,
);
/**
 * One step object serves both animals.
 */
const howLongPetWillBeAloneQuestion = step(
  radio('howLongPetWillBeAlone', 'Time', [
    'lessThanTwoHours',
    'betweenTwoFourHours',
    'betweenFourSixHours',
    'moreThanSixHours',
  ]),
);
const livingEnvironmentQuestion = step(
  radio('livingEnvironment', 'Home', [
    'flatWithoutGarden',
    'flatWithBalcony',
    'flatWithSharedGarden',
    'flatWithPrivateGarden',
  ]),
);
const catEnvironmentQuestion = step(
  radio('catEnvironment', 'Cat', ['indoorOnly', 'mostlyIndoor', 'limitedOutdoor', 'unrestrictedOutdoor']),
  ...children,
);

/**
 * The order in each list is the order of the steps. `undefined` in the type makes the lookup below
 * deal with categories that have no entry.
 */
const questionnaires: Record<string, readonly BuyerApplicationWizardQuestionDefinition[] | undefined> = {
  [PetsSubcategory.Dogs]: [hadDogsBeforeQuestion, howLongPetWillBeAloneQuestion, livingEnvironmentQuestion],
  [PetsSubcategory.Cats]: [hadCatsBeforeQuestion, howLongPetWillBeAloneQuestion, catEnvironmentQuestion],
};
/**
 * One constant for all other categories, so repeated calls return the same array and effects that
 * depend on it don't run again.
 */
const NO_QUESTIONS: readonly BuyerApplicationWizardQuestionDefinition[] = [];

/** What a buyer is asked before the first message about a listing of this category. */
export const makeBuyerApplicationWizardQuestionnaire = ({ category }: { category?: string | null }) =>
  questionnaires[category ?? ''] ?? NO_QUESTIONS;

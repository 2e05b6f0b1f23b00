import {
  type BuyerApplicationWizardControl,
  BuyerApplicationWizardControlType,
  type BuyerApplicationWizardOption,
} from './controls';
import { makeBuyerApplicationWizardQuestionnaire } from './makeBuyerApplicationWizardQuestionnaire';

/** As the server keeps it. Switches answer "true" or "false". */
export type BuyerApplicationQuestionAndAnswer = { question: string; answer: string };

/** `question` is a text's key, and so is `answer` unless somebody has typed it. */
export type TranslatableQuestionnaireRow = {
  key: string;
  question: string;
  answer: string;
  freeText?: boolean;
};

type Answer = Pick<TranslatableQuestionnaireRow, 'answer' | 'freeText'> | undefined;
type Pairs = readonly BuyerApplicationQuestionAndAnswer[];
type Controls = readonly BuyerApplicationWizardControl[];

const { Checkbox, Input, Select } = BuyerApplicationWizardControlType;

const labelOf = (options: readonly BuyerApplicationWizardOption[], value?: string) =>
  options.find((option) => option.value === value)?.key;

/** What stands in place of "Yes" when the follow-up has been asked. */
const followUpAnswer = (followUp: BuyerApplicationWizardControl | undefined, pairs: Pairs): Answer => {
  const typed = pairs.find(({ question }) => question === followUp?.key)?.answer;
  if (followUp?.type === Input) return { answer: typed ?? 'true', freeText: true };
  if (followUp?.type === Select) return { answer: labelOf(followUp.options, typed) ?? 'true' };
};

const answerOf = (
  control: BuyerApplicationWizardControl,
  answer: string,
  controls: Controls,
  pairs: Pairs,
): Answer => {
  if (control.type === Input) return { answer, freeText: true };
  if (control.type === Checkbox) {
    if (answer !== 'true') return { answer: 'common:no' };
    const followUp = controls.find(({ key }) => key === control.reference);
    return followUpAnswer(followUp, pairs) ?? { answer: 'common:yes' };
  }
  const label = labelOf(control.options, answer);
  return label ? { answer: label } : undefined;
};

/** The answers that belong to the category's questionnaire, as they are listed for people. */
export const getTranslatableQuestionnaire = (
  pairs: Pairs,
  category?: string | null,
): TranslatableQuestionnaireRow[] => {
  const controls = makeBuyerApplicationWizardQuestionnaire({ category }).flatMap((step) => step.controls);
  return pairs.flatMap(({ question, answer }) => {
    const control = controls.find(({ key }) => key === question);
    if (!control?.message || control.dependencies || !answer) return [];
    const row = answerOf(control, answer, controls, pairs);
    return row ? [{ key: control.key, question: control.message, ...row }] : [];
  });
};

/*
 * Builds the ordered list of steps the wizard walks through, as plain records that name a renderer
 * and the labels of the two buttons. A first application opens with the message and the intro
 * before the questions, while a prefilled one puts the message last. The ids tie a record to its
 * stored answers and to the counter, so they must be unique within a list.
 */
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { makeBuyerApplicationWizardQuestionnaire } from '../questionnaire/makeBuyerApplicationWizardQuestionnaire';
import {
  type BuyerApplicationWizardStepConfig,
  type BuyerApplicationWizardStepCounter,
  BuyerApplicationWizardStepRenderAs,
} from './wizardRecords';

type Step = BuyerApplicationWizardStepConfig;

const { MessageForm, Intro, Question, Education } = BuyerApplicationWizardStepRenderAs;

/**
 * Ids follow the position in the category's questionnaire, so answers stored under question-1 fit
 * only a config made from the same questionnaire.
 */
const makeQuestionSteps = (category?: string | null): Step[] =>
  makeBuyerApplicationWizardQuestionnaire({ category }).map((question, index) => ({
    id: `question-${index}`,
    renderAs: Question,
    backButton: 'backButton',
    nextButton: 'nextButton',
    withCounter: true,
    question,
    isFirstQuestionStep: index === 0,
  }));

/** The steps of somebody's first application. */
export const makeBuyerApplicationWizardConfig = (
  category: string | null | undefined,
  { buyerApplicationWizard }: Pick<MarketplaceConfig, 'buyerApplicationWizard'>,
): Step[] => {
  const steps: Step[] = [
    { id: 'message-form', renderAs: MessageForm, backButton: 'cancelButton', nextButton: 'nextButton' },
    { id: 'intro', renderAs: Intro, backButton: 'backButton', nextButton: 'goButton' },
    ...makeQuestionSteps(category),
  ];
  // Being counted, this step raises the counter's total by one.
  if (buyerApplicationWizard.petPaymentEducation.values.length) {
    steps.push({
      id: 'education',
      renderAs: Education,
      backButton: 'backButton',
      nextButton: 'nextButton',
      withCounter: true,
    });
  }
  // Whichever step came out last gets the send label, on a copy. Without the education step that
  // is the last question, and without questions the intro.
  return steps.map((step, index) =>
    index === steps.length - 1 ? { ...step, nextButton: 'sendButton' } : step,
  );
};

/** With answers from before, only the message is written anew. */
export const makeBuyerApplicationPrefilledWizardConfig = (category?: string | null): Step[] => [
  ...makeQuestionSteps(category),
  {
    id: 'message-form',
    renderAs: MessageForm,
    backButton: 'cancelButton',
    nextButton: 'sendButton',
    withSummary: true,
  },
];

/** Nothing for a step that isn't counted. */
export const makeBuyerApplicationWizardCounter = (
  steps: readonly Step[],
  id: string,
): BuyerApplicationWizardStepCounter | null => {
  // The position is taken among counted steps alone: with message, intro, three questions and
  // education, question-1 gives 2 of 4. An unknown id gives null too.
  const counted = steps.filter(({ withCounter }) => withCounter);
  const index = counted.findIndex((step) => step.id === id);
  return index < 0 ? null : { current: index + 1, total: counted.length };
};

import type { BuyerApplicationWizardQuestionDefinition } from '../questionnaire/controls';
import type { BuyerApplicationQuestionAndAnswer } from '../questionnaire/getTranslatableQuestionnaire';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';

export const BuyerApplicationWizardStepRenderAs = {
  MessageForm: 'MessageForm',
  Intro: 'Intro',
  Question: 'Question',
  Education: 'Education',
} as const;
export type BuyerApplicationWizardStepRenderAs =
  (typeof BuyerApplicationWizardStepRenderAs)[keyof typeof BuyerApplicationWizardStepRenderAs];

/** Names of texts. "cancelButton" closes the wizard, "sendButton" submits. */
export type BackButton = 'cancelButton' | 'backButton';
export type NextButton = 'nextButton' | 'goButton' | 'sendButton';

export type BuyerApplicationWizardStepConfig = {
  id: string;
  renderAs: BuyerApplicationWizardStepRenderAs;
  backButton: BackButton;
  nextButton: NextButton;
  /** Whether the step is one of those that are counted. */
  withCounter?: boolean;
  question?: BuyerApplicationWizardQuestionDefinition;
  isFirstQuestionStep?: boolean;
  /** Shows the answers of an earlier application. */
  withSummary?: boolean;
};

/** The answers by step. A step that is stored again keeps its place. */
export type BuyerApplicationWizardData = ReadonlyMap<string, StepAnswers>;

export type BuyerApplicationWizardStepCounter = { current: number; total: number };

export type BuyerApplicationWizardStepNavigation = {
  /** Keeps the answers for the way forward, which checks them. */
  onBack: (stepId?: string, answers?: StepAnswers) => void;
  /** Keeps the answers and goes on, or submits. */
  onNext: (stepId: string, answers?: StepAnswers) => void;
  /** Keeps the answers and returns to the first step. */
  onEdit: (stepId: string, answers?: StepAnswers) => void;
  stepCounter?: BuyerApplicationWizardStepCounter;
};

export type BuyerApplicationWizardMetadata = {
  /** "dog", or an empty text for a listing without category. */
  petType: string;
  breeder: {
    name: string;
    firstName: string;
    profileImage?: { originalImage?: string | null } | null;
  };
  category?: string | null;
  isListingEligibleForBenefit: boolean;
};

export const makeBuyerApplicationWizardQuestionAndAnswer = (
  data: BuyerApplicationWizardData,
): BuyerApplicationQuestionAndAnswer[] =>
  [...data.values()]
    .flatMap((answers) => Object.entries(answers))
    .map(([question, answer]) => ({ question, answer: String(answer ?? '') }))
    .filter(({ answer }) => answer.trim() !== '');

export const makeBuyerApplicationWizardQuestionnaireInput = (data: BuyerApplicationWizardData) => ({
  userQuestionnaire: makeBuyerApplicationWizardQuestionAndAnswer(data),
});

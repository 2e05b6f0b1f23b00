/*
 * Turns an earlier application back into wizard data, and singles out the answers that the present
 * config doesn't ask for. Both paths start from answersOf, which flattens the two questionnaires
 * into one map from question to answer. Questions that match a control's key become that step's
 * answers, while the rest are returned as plain pairs.
 */
import type { ChatBuyerApplicationFragment } from '../buyerApplication.generated';
import {
  type BuyerApplicationWizardControl,
  BuyerApplicationWizardControlType,
} from '../questionnaire/controls';
import type { BuyerApplicationQuestionAndAnswer } from '../questionnaire/getTranslatableQuestionnaire';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
import type { MessageAnswers } from './steps/useBuyerApplicationWizardMessageForm';
import type { BuyerApplicationWizardData, BuyerApplicationWizardStepConfig } from './wizardRecords';

const messageQuestions: readonly (keyof MessageAnswers)[] = ['aboutMe', 'preferredDate'];

type Application = ChatBuyerApplicationFragment | null | undefined;

/** The buyer's own answers come last, and count. */
const pairsOf = (application: Application) => [
  ...(application?.petQuestionnaire ?? []),
  ...(application?.userQuestionnaire ?? []),
];

/**
 * An application without a single pair counts as none, so callers get null for it just as for a
 * missing one.
 */
export const getValidPreviousBuyerApplication = (application: Application) =>
  application && pairsOf(application).length ? application : null;

const switchAnswers: Partial<Record<string, boolean>> = {
  true: true,
  yes: true,
  '1': true,
  false: false,
  no: false,
  '0': false,
};

/**
 * Checkbox answers are stored as text: ' Yes ' is trimmed and lower-cased and gives true. Text
 * outside the table gives undefined, which leaves the question unanswered instead of answering it
 * with false.
 */
const readAnswer = ({ type }: BuyerApplicationWizardControl, answer?: string) =>
  type === BuyerApplicationWizardControlType.Checkbox
    ? switchAnswers[answer?.trim().toLowerCase() ?? '']
    : answer;

/**
 * A Map keeps the last entry for a key, so the order in pairsOf decides which answer wins. Null
 * answers are dropped, but an empty string is still kept here.
 */
const answersOf = (application: Application) =>
  new Map(
    pairsOf(application).flatMap((pair) =>
      pair?.question && pair.answer != null ? [[pair.question, pair.answer] as const] : [],
    ),
  );

type Options = { buyerApplication: Application; config: readonly BuyerApplicationWizardStepConfig[] };

/** Answers to what this listing's seller doesn't ask. An application replaces the last one, so they travel along. */
export const getAnswersToOtherQuestions = ({
  buyerApplication,
  config,
}: Options): BuyerApplicationQuestionAndAnswer[] => {
  // The message's questions belong to no control, so they are added by hand; otherwise the old
  // message would travel along as an answer to another question.
  const asked = new Set<string>([
    ...messageQuestions,
    ...config.flatMap(({ question }) => question?.controls ?? []).map(({ key }) => key),
  ]);
  return [...answersOf(buyerApplication)].flatMap(([question, answer]) =>
    answer && !asked.has(question) ? [{ question, answer }] : [],
  );
};

/** What was answered before, by step. The message is written anew each time. */
export const makeBuyerApplicationWizardDataFromBuyerApplication = ({
  buyerApplication,
  config,
}: Options): BuyerApplicationWizardData => {
  const answers = answersOf(buyerApplication);
  const steps = config.flatMap(({ id, question }): [string, StepAnswers][] => {
    const values = (question?.controls ?? []).flatMap((control) => {
      const answer = readAnswer(control, answers.get(control.key));
      // Compared with undefined, so that a checkbox answered with false is kept.
      return answer === undefined ? [] : [[control.key, answer] as const];
    });
    // A step without earlier answers gets no entry at all, so a lookup gives undefined and the
    // map's size counts only steps that have some.
    return values.length ? [[id, Object.fromEntries(values)]] : [];
  });
  return new Map(steps);
};

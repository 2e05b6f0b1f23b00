import type { ChatBuyerApplicationFragment } from '../buyerApplication.generated';
import {
  type BuyerApplicationWizardControl,
  BuyerApplicationWizardControlType,
} from '../questionnaire/controls';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
import type { BuyerApplicationWizardData, BuyerApplicationWizardStepConfig } from './wizardRecords';

type Application = ChatBuyerApplicationFragment | null | undefined;

/** The buyer's own answers come last, and count. */
const pairsOf = (application: Application) => [
  ...(application?.petQuestionnaire ?? []),
  ...(application?.userQuestionnaire ?? []),
];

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

const readAnswer = ({ type }: BuyerApplicationWizardControl, answer?: string) =>
  type === BuyerApplicationWizardControlType.Checkbox
    ? switchAnswers[answer?.trim().toLowerCase() ?? '']
    : answer;

/** What was answered before, by step. The message is written anew each time. */
export const makeBuyerApplicationWizardDataFromBuyerApplication = ({
  buyerApplication,
  config,
}: {
  buyerApplication: Application;
  config: readonly BuyerApplicationWizardStepConfig[];
}): BuyerApplicationWizardData => {
  const answers = new Map(
    pairsOf(buyerApplication).flatMap((pair) =>
      pair?.question && pair.answer != null ? [[pair.question, pair.answer] as const] : [],
    ),
  );
  const steps = config.flatMap(({ id, question }): [string, StepAnswers][] => {
    const values = (question?.controls ?? []).flatMap((control) => {
      const answer = readAnswer(control, answers.get(control.key));
      return answer === undefined ? [] : [[control.key, answer] as const];
    });
    return values.length ? [[id, Object.fromEntries(values)]] : [];
  });
  return new Map(steps);
};

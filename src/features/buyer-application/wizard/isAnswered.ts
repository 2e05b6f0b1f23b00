import { makeBuyerApplicationWizardQuestionnaireSchema } from '../questionnaire/makeBuyerApplicationWizardQuestionnaireSchema';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
import type { BuyerApplicationWizardData, BuyerApplicationWizardStepConfig } from './wizardRecords';

/** Whether all answers are there that the step's questions need. */
export const isAnswered = (step?: BuyerApplicationWizardStepConfig, answers: StepAnswers = {}) =>
  makeBuyerApplicationWizardQuestionnaireSchema(step?.question?.controls ?? []).isValidSync(answers);

/** Where somebody still has to answer before the seller gets the application. */
export const findUnansweredStep = (
  config: readonly BuyerApplicationWizardStepConfig[],
  data: BuyerApplicationWizardData,
) => {
  const index = config.findIndex((step) => !isAnswered(step, data.get(step.id)));
  return index < 0 ? undefined : index;
};

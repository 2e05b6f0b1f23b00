import { useState } from 'react';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { useGetBuyerApplicationQuery } from '../buyerApplication.generated';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
import { findUnansweredStep, isAnswered } from './isAnswered';
import {
  makeBuyerApplicationPrefilledWizardConfig,
  makeBuyerApplicationWizardConfig,
} from './makeBuyerApplicationWizardConfig';
import {
  getAnswersToOtherQuestions,
  getValidPreviousBuyerApplication,
  makeBuyerApplicationWizardDataFromBuyerApplication,
} from './previousApplication';
import { useBuyerApplicationWizardNavigation } from './useBuyerApplicationWizardNavigation';
import { lastApplication, type SubmitApplicationOptions, useSubmitApplication } from './useSubmitApplication';
import {
  type BuyerApplicationWizardData,
  type BuyerApplicationWizardStepNavigation,
  makeBuyerApplicationWizardQuestionnaireInput,
} from './wizardRecords';

type Options = SubmitApplicationOptions & {
  category?: string | null;
  onCancel: () => void;
  marketplace: Pick<MarketplaceConfig, 'buyerApplicationWizard'>;
};

/** Collects the answers step by step and sends them. What was answered for an earlier listing stands there already. */
export const useBuyerApplicationWizard = ({
  category,
  listingId,
  onCancel,
  marketplace,
  ...sending
}: Options) => {
  const { data, loading } = useGetBuyerApplicationQuery({ variables: lastApplication });
  // Read once: after a new sign-in the query runs again, and what was typed meanwhile stays.
  const [previous, setPrevious] = useState<ReturnType<typeof getValidPreviousBuyerApplication>>();
  const config = previous
    ? makeBuyerApplicationPrefilledWizardConfig(category)
    : makeBuyerApplicationWizardConfig(category, marketplace);
  const { currentStep, setCurrentStep, handleNext, handleBack, stepCounter } =
    useBuyerApplicationWizardNavigation({ config });
  const [wizardData, setWizardData] = useState<BuyerApplicationWizardData>(new Map());
  if (previous === undefined && !loading) {
    const found = getValidPreviousBuyerApplication(data?.buyerApplication);
    setPrevious(found);
    if (found) {
      const steps = makeBuyerApplicationPrefilledWizardConfig(category);
      const answers = makeBuyerApplicationWizardDataFromBuyerApplication({
        buyerApplication: found,
        config: steps,
      });
      setWizardData(answers);
      setCurrentStep(findUnansweredStep(steps, answers) ?? steps.length - 1);
    }
  }

  const { send, submitting } = useSubmitApplication({ listingId, ...sending });

  const keep = (stepId: string, answers?: StepAnswers) => {
    if (!answers) return wizardData;
    const next = new Map(wizardData).set(stepId, answers);
    setWizardData(next);
    return next;
  };
  const step = config[currentStep];
  const navigation: BuyerApplicationWizardStepNavigation = {
    stepCounter: stepCounter ?? undefined,
    onBack: (stepId, answers) => {
      // With answers from before, the way back ends at "Send": nothing unchecked may get there.
      if (stepId && (!previous || isAnswered(step, answers))) keep(stepId, answers);
      if (submitting || step?.backButton === 'cancelButton') onCancel();
      else if (previous && currentStep === 0) setCurrentStep(config.length - 1);
      else handleBack();
    },
    onNext: (stepId, answers) => {
      const next = keep(stepId, answers);
      if (step?.nextButton !== 'sendButton') return handleNext();
      // The last application may have been for another animal, with other questions.
      const unanswered = previous && findUnansweredStep(config, next);
      if (unanswered != null) return setCurrentStep(unanswered);
      const { userQuestionnaire } = makeBuyerApplicationWizardQuestionnaireInput(next);
      send([...userQuestionnaire, ...getAnswersToOtherQuestions({ buyerApplication: previous, config })]);
    },
    onEdit: (stepId, answers) => {
      keep(stepId, answers);
      setCurrentStep(0);
    },
  };

  return { currentStep: step, navigation, wizardData, loading: previous === undefined, submitting };
};

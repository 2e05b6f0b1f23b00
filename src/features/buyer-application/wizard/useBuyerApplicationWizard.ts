import { useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { watchSession } from '@/services/session/watchSession';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import {
  type ChatBuyerApplicationFragment,
  GetBuyerApplicationDocument,
  useGetBuyerApplicationQuery,
  useSubmitBuyerApplicationMutation,
} from '../buyerApplication.generated';
import { makeBuyerApplicationWizardQuestionnaireSchema } from '../questionnaire/makeBuyerApplicationWizardQuestionnaireSchema';
import type { StepAnswers } from '../questionnaire/useBuyerApplicationWizardStep';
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
import {
  type BuyerApplicationWizardData,
  type BuyerApplicationWizardStepNavigation,
  makeBuyerApplicationWizardQuestionnaireInput,
} from './wizardRecords';

type Options = {
  category?: string | null;
  listingId: string;
  notification: Pick<
    ReturnType<typeof useNotification>,
    'successNotification' | 'errorNotification' | 'graphqlErrorNotification'
  >;
  onCancel: () => void;
  onSuccess: (application: ChatBuyerApplicationFragment) => void;
  onError?: () => void;
  marketplace: Pick<MarketplaceConfig, 'buyerApplicationWizard'>;
};

const lastApplication = { input: {} };

const text = (name: string) => `buyerApplicationWizard:submitApplication.${name}`;

/** Collects the answers step by step and sends them. What was answered for an earlier listing stands there already. */
export const useBuyerApplicationWizard = ({
  category,
  listingId,
  notification,
  onCancel,
  onSuccess,
  onError,
  marketplace,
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
      setWizardData(
        makeBuyerApplicationWizardDataFromBuyerApplication({ buyerApplication: found, config: steps }),
      );
      setCurrentStep(steps.length - 1);
    }
  }

  const [submit, { loading: submitting }] = useSubmitBuyerApplicationMutation({
    onCompleted: ({ submitBuyerApplication }) => {
      if (submitBuyerApplication) {
        notification.successNotification(text('successMessage'));
        onSuccess(submitBuyerApplication);
      } else {
        notification.errorNotification(text('errorMessage'));
        onError?.();
      }
    },
    onError: (failure) => {
      notification.graphqlErrorNotification(failure);
      onError?.();
    },
  });

  const keep = (stepId: string, answers?: StepAnswers) => {
    if (!answers) return wizardData;
    const next = new Map(wizardData).set(stepId, answers);
    setWizardData(next);
    return next;
  };
  const step = config[currentStep];
  const isValid = (answers?: StepAnswers) =>
    makeBuyerApplicationWizardQuestionnaireSchema(step?.question?.controls ?? []).isValidSync(answers);
  const send = (answers: BuyerApplicationWizardData) => {
    const { userQuestionnaire } = makeBuyerApplicationWizardQuestionnaireInput(answers);
    const others = getAnswersToOtherQuestions({ buyerApplication: previous, config });
    const isSameSession = watchSession();
    submit({
      variables: { input: { listingId, userQuestionnaire: [...userQuestionnaire, ...others] } },
      // The next seller is told the same, unless somebody else is signed in by now.
      update: (cache, { data }) => {
        const buyerApplication = data?.submitBuyerApplication;
        if (!buyerApplication || !isSameSession()) return;
        cache.writeQuery({
          query: GetBuyerApplicationDocument,
          variables: lastApplication,
          data: { buyerApplication },
        });
      },
    });
  };
  const navigation: BuyerApplicationWizardStepNavigation = {
    stepCounter: stepCounter ?? undefined,
    onBack: (stepId, answers) => {
      // With answers from before, the way back ends at "Send": nothing unchecked may get there.
      if (stepId && (!previous || isValid(answers))) keep(stepId, answers);
      if (submitting || step?.backButton === 'cancelButton') onCancel();
      else if (previous && currentStep === 0) setCurrentStep(config.length - 1);
      else handleBack();
    },
    onNext: (stepId, answers) => {
      const next = keep(stepId, answers);
      if (step?.nextButton !== 'sendButton') return handleNext();
      send(next);
    },
    onEdit: (stepId, answers) => {
      keep(stepId, answers);
      setCurrentStep(0);
    },
  };

  return { currentStep: step, navigation, wizardData, loading: previous === undefined, submitting };
};

import { useState } from 'react';
import { makeBuyerApplicationWizardCounter } from './makeBuyerApplicationWizardConfig';
import type { BuyerApplicationWizardStepConfig } from './wizardRecords';

export const useBuyerApplicationWizardNavigation = ({
  config,
}: {
  config: readonly BuyerApplicationWizardStepConfig[];
}) => {
  const [currentStep, setCurrentStep] = useState(0);
  const isFirstStep = currentStep === 0;
  const isLastStep = currentStep === config.length - 1;
  return {
    currentStep,
    setCurrentStep,
    isFirstStep,
    isLastStep,
    stepCounter: makeBuyerApplicationWizardCounter(config, config[currentStep]?.id ?? ''),
    handleNext: () => {
      if (!isLastStep) setCurrentStep(currentStep + 1);
    },
    handleBack: () => {
      if (!isFirstStep) setCurrentStep(currentStep - 1);
    },
  };
};

/*
 * Picks the component for a step by its renderAs and connects it to the stored data. Answers go
 * round by step id: wizardData supplies the default values, and the message and question steps
 * hand new ones to navigation under the same id. Nothing is kept here, so the parent decides which
 * step is shown and what is stored.
 */
import { BuyerApplicationWizardPetPaymentEducation } from '../../education/BuyerApplicationWizardPetPaymentEducation';
import {
  type BuyerApplicationWizardData,
  type BuyerApplicationWizardMetadata,
  type BuyerApplicationWizardStepConfig,
  type BuyerApplicationWizardStepNavigation,
  BuyerApplicationWizardStepRenderAs,
} from '../wizardRecords';
import { BuyerApplicationWizardIntro } from './BuyerApplicationWizardIntro';
import { BuyerApplicationWizardMessageForm } from './BuyerApplicationWizardMessageForm';
import { BuyerApplicationWizardQuestionStep } from './BuyerApplicationWizardQuestionStep';
import { BuyerApplicationWizardSummary } from './BuyerApplicationWizardSummary';
import type { MessageAnswers } from './useBuyerApplicationWizardMessageForm';

type Props = {
  step: BuyerApplicationWizardStepConfig;
  metadata: BuyerApplicationWizardMetadata;
  navigation: BuyerApplicationWizardStepNavigation;
  wizardData: BuyerApplicationWizardData;
};

const { MessageForm, Intro, Question, Education } = BuyerApplicationWizardStepRenderAs;

export const BuyerApplicationWizardStep = ({ step, metadata, navigation, wizardData }: Props) => {
  const { id, backButton, nextButton, withSummary } = step;
  const labels = { id, backButton, nextButton };
  // Undefined while nothing is stored for the step, which the question step takes as a sign that
  // it is new.
  const defaultValues = wizardData.get(id);

  // A new renderAs value needs a case here; without one the function returns nothing to draw.
  switch (step.renderAs) {
    // The summary needs both the config's flag and at least one stored step. The size is compared
    // with 0 because a bare 0 would be returned as a number, which React Native can't render
    // outside a Text.
    case MessageForm:
      return (
        <BuyerApplicationWizardMessageForm
          {...labels}
          metadata={metadata}
          navigation={navigation}
          defaultValues={defaultValues as Partial<MessageAnswers> | undefined} // stored by this step alone
        >
          {(onEdit) =>
            withSummary &&
            wizardData.size > 0 && (
              <BuyerApplicationWizardSummary wizardData={wizardData} metadata={metadata} onEdit={onEdit} />
            )
          }
        </BuyerApplicationWizardMessageForm>
      );
    case Intro:
      return <BuyerApplicationWizardIntro {...labels} navigation={navigation} />;
    // Without the key React would reuse the component between two question steps, and the form,
    // the refs and the submit count would carry over from the question before.
    case Question:
      // Each question has a form of its own.
      return (
        <BuyerApplicationWizardQuestionStep
          key={id}
          {...step}
          navigation={navigation}
          defaultValues={defaultValues}
        />
      );
    case Education:
      return (
        <BuyerApplicationWizardPetPaymentEducation {...labels} metadata={metadata} navigation={navigation} />
      );
  }
};

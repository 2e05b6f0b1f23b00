/*
 * Renders one question step as a form whose controls can change with the answers. The step hook
 * supplies the form and the controls to show at the moment; this component draws them and passes
 * the answers on, through the submit handler when going forward and as they stand when going back.
 * Its effects report the start of the questions and scroll to what needs attention.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { t } from '@/translations/i18n';
import type { BuyerApplicationWizardControl } from '../../questionnaire/controls';
import {
  type StepAnswers,
  useBuyerApplicationWizardStep,
} from '../../questionnaire/useBuyerApplicationWizardStep';
import { sendBuyerApplicationStartedAmplitudeEvent } from '../applicationEvents';
import type {
  BuyerApplicationWizardStepConfig,
  BuyerApplicationWizardStepNavigation,
} from '../wizardRecords';
import { BuyerApplicationWizardStepLayout } from './BuyerApplicationWizardStepLayout';
import { renderControl } from './renderControl';

type Props = Omit<BuyerApplicationWizardStepConfig, 'renderAs' | 'withCounter' | 'withSummary'> & {
  navigation: BuyerApplicationWizardStepNavigation;
  defaultValues?: StepAnswers;
};

/**
 * One shared array, so that a step without a question passes the same reference on each render and
 * doesn't look changed to the hook.
 */
const NO_CONTROLS: readonly BuyerApplicationWizardControl[] = [];

export const BuyerApplicationWizardQuestionStep = ({
  navigation,
  question,
  id,
  defaultValues,
  backButton,
  nextButton,
  isFirstQuestionStep = false,
}: Props) => {
  // Stored answers mean that the step was answered before or prefilled, so no start is reported
  // then.
  const isStart = isFirstQuestionStep && !defaultValues;
  useEffect(() => {
    if (isStart) sendBuyerApplicationStartedAmplitudeEvent();
  }, [isStart]);

  const { form, handleSubmit, stepControls } = useBuyerApplicationWizardStep({
    controls: question?.controls ?? NO_CONTROLS,
    defaultValues,
    onSubmit: (answers) => navigation.onNext(id, answers),
  });

  const scrollView = useRef<ScrollView>(null);
  const { submitCount, errors } = form.formState;
  // An effect event sees the errors and controls of the latest render without listing them as
  // dependencies, so scrolling follows a submit and not each change of the errors.
  const showError = useEffectEvent(() => {
    const [first] = stepControls;
    // Only the first control is checked: an error there scrolls to the top, while one on a later
    // control scrolls to the end.
    if (first && errors[first.key]) scrollView.current?.scrollTo({ y: 0 });
    else scrollView.current?.scrollToEnd();
  });
  // The guard skips the mount, when nothing has been submitted. Watching the count and not the
  // errors lets a second failed try scroll again.
  useEffect(() => {
    if (submitCount > 0) showError();
  }, [submitCount]);

  // A follow-up stands at the end, on a small phone behind the buttons.
  const askedCount = useRef(stepControls.length);
  // Going from 1 control to 2 scrolls down, going from 2 to 1 doesn't. The ref is updated either
  // way, so a control that comes back scrolls into view again.
  useEffect(() => {
    if (stepControls.length > askedCount.current) scrollView.current?.scrollToEnd();
    askedCount.current = stepControls.length;
  }, [stepControls.length]);

  return (
    <BuyerApplicationWizardStepLayout
      scrollView={scrollView}
      onBack={() => navigation.onBack(id, form.getValues())}
      onNext={handleSubmit}
      backButtonText={backButton}
      nextButtonText={nextButton}
      stepCounter={navigation.stepCounter}
    >
      <View testID={`buyer-application-wizard-question-step-${id}`} className="gap-300">
        {question && (
          <TextH2PalmBig role="heading" testID={`buyer-application-wizard-question-step-header-${id}`}>
            {t(question.header)}
          </TextH2PalmBig>
        )}
        {stepControls.map((control) => renderControl({ control, form, translate: t }))}
      </View>
    </BuyerApplicationWizardStepLayout>
  );
};

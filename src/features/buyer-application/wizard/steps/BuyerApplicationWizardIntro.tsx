/*
 * Shows a static page and reports that it was seen. It collects nothing: going on passes only the
 * step's id, and going back passes no arguments.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { buyerApplicationSeenAmplitudeEvent } from '../applicationEvents';
import type {
  BuyerApplicationWizardStepConfig,
  BuyerApplicationWizardStepNavigation,
} from '../wizardRecords';
import { BuyerApplicationWizardStepLayout } from './BuyerApplicationWizardStepLayout';

type Props = Pick<BuyerApplicationWizardStepConfig, 'id' | 'backButton' | 'nextButton'> & {
  navigation: BuyerApplicationWizardStepNavigation;
};

/** Says what the questions are good for. */
export const BuyerApplicationWizardIntro = ({ navigation, id, backButton, nextButton }: Props) => {
  // The empty dependency list ties the event to mounting, so a re-render doesn't send it again,
  // but coming back to this step after it was unmounted does.
  useEffect(() => {
    buyerApplicationSeenAmplitudeEvent();
  }, []);
  // The handlers are wrapped because the layout hands them on to the buttons: anything a button
  // passes to its press handler would otherwise arrive as the first argument, where the navigation
  // expects a step's id.
  return (
    <BuyerApplicationWizardStepLayout
      onBack={() => navigation.onBack()}
      onNext={() => navigation.onNext(id)}
      backButtonText={backButton}
      nextButtonText={nextButton}
    >
      <View className="h-[45%] min-h-[180px] items-center justify-center">
        <BaseIcon svg name="FindAPet" width={188} height={160} />
      </View>
      <TextH2PalmBig role="heading" testID="buyer-application-wizard-intro-title" className="text-center">
        {t('buyerApplicationWizard:introScreen.title')}
      </TextH2PalmBig>
      <TextPStandard className="text-center text-content-secondary">
        {t('buyerApplicationWizard:introScreen.subtitle')}
      </TextPStandard>
    </BuyerApplicationWizardStepLayout>
  );
};

import { View } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { t } from '@/translations/i18n';
import { IdVerificationHowItWorksStep } from './IdVerificationHowItWorksStep';

const steps = ['first', 'second'];

export const IdVerificationHowItWorks = () => (
  <View className="mx-300 gap-300 rounded-[8px] bg-surface-primary p-300">
    <TextH3PalmMedium role="heading">{t('idVerification:howItWorks.title')}</TextH3PalmMedium>
    {steps.map((step, index) => (
      <IdVerificationHowItWorksStep
        key={step}
        stepNumber={index + 1}
        title={t(`idVerification:howItWorks.${step}.title`)}
        primaryDescription={t(`idVerification:howItWorks.${step}.primary`)}
        secondaryDescription={t(`idVerification:howItWorks.${step}.secondary`)}
        showConnectMethods={step === 'second'}
      />
    ))}
  </View>
);

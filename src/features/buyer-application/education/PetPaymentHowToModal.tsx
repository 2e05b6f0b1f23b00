import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { makePaymentEducationSteps } from './petPaymentEducation';

/** The way of a payment, with the buttons as they will stand in the conversation. */
export const PetPaymentHowToModal = () => (
  <>
    <TextH2PalmBig role="heading">
      {t('buyerApplicationWizard:petPayment.educationalModal.stepsHeading')}
    </TextH2PalmBig>
    {makePaymentEducationSteps(marketplace.currency.code).map(({ icon, description, buttonText }, index) => (
      <View
        key={buttonText}
        className="flex-row flex-wrap items-center gap-250 rounded-[8px] bg-blue-100 p-300"
      >
        <TextH2PalmBig className="text-brand-trust">{index + 1}</TextH2PalmBig>
        <TextPStandard className="min-w-[108px] flex-1">{t(description)}</TextPStandard>
        {/* Shows a button; the text beside it says what it is for. */}
        <View aria-hidden pointerEvents="none" className="ml-auto">
          <Button
            variant="payments"
            tabIndex={-1}
            icon={({ color, size }) => <BaseIcon name={icon} style={{ color, fontSize: size }} />}
          >
            {t(buttonText)}
          </Button>
        </View>
      </View>
    ))}
  </>
);

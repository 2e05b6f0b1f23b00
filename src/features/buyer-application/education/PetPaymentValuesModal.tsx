/*
 * Lists the promised benefits with an icon, a title and a longer description each. The site's
 * settings supply the promised values, and `getPetPaymentEducationList` narrows them by the
 * listing's eligibility. It draws content without a screen or a scroll view, which
 * `PetPaymentsEducationalModal` puts around it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { getPetPaymentEducationList } from './petPaymentEducation';

/**
 * Stands for the `b` tag in the heading. The descriptions below map the same tag to
 * `TextH6SemiBold`, so `b` looks different in the two places.
 */
const Trusted = ({ children }: { children?: ReactNode }) => (
  <TextH2PalmBig className="text-brand-trust">{children}</TextH2PalmBig>
);

/** What paying in the app gives, in detail. */
export const PetPaymentValuesModal = ({
  isListingEligibleForBenefit,
}: {
  /**
   * When false, the insurance row is left out even if the site promises insurance.
   */
  isListingEligibleForBenefit: boolean;
}) => {
  // The wizard step reads the same setting, which keeps these details in line with the cards that
  // lead here.
  const { values } = marketplace.buyerApplicationWizard.petPaymentEducation;
  return (
    <>
      <TextH2PalmBig role="heading">
        <RichText
          i18nKey="buyerApplicationWizard:petPayment.education.stepsHeading"
          components={{ b: Trusted }}
        />
      </TextH2PalmBig>
      {getPetPaymentEducationList({ values, isListingEligibleForBenefit }).map((item) => (
        <View key={item.value} className="gap-100">
          <View className="flex-row items-center gap-200">
            <BaseIcon name={item.icon} style={{ fontSize: 24, color: colors['color-brand-trust'] }} />
            <TextH5SemiBold className="flex-1 text-brand-trust">{t(item.title)}</TextH5SemiBold>
          </View>
          <TextPStandard className="text-content-secondary">
            <RichText i18nKey={item.description} components={{ b: TextH6SemiBold }} />
          </TextPStandard>
        </View>
      ))}
    </>
  );
};

/*
 * Draws the wizard step that explains the benefits of paying in the app. The site's settings and
 * the listing's eligibility decide which cards appear, and pressing one opens the educational
 * modal with the matching variant. Where the site requires it, a switch has to be turned on before
 * the next button works. Moving between steps is left to the `navigation` prop, whereas the modal
 * is opened through the app's own navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { BaseSwitch } from '@/mobile-ui-library/base/BaseSwitch';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { ROOT_ROUTE } from '@/navigation/routes';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { BUYER_APPLICATION_WIZARD_ROUTE, PetPaymentsEducationVariant } from '../buyerApplicationWizardRoutes';
import { BuyerApplicationWizardStepLayout } from '../wizard/steps/BuyerApplicationWizardStepLayout';
import type {
  BuyerApplicationWizardMetadata,
  BuyerApplicationWizardStepConfig,
  BuyerApplicationWizardStepNavigation,
} from '../wizard/wizardRecords';
import { getPetPaymentEducationCards, getReserveCard } from './petPaymentEducation';
import { ValueCard } from './ValueCard';

type Props = Pick<BuyerApplicationWizardStepConfig, 'id' | 'backButton' | 'nextButton'> & {
  navigation: BuyerApplicationWizardStepNavigation;
  metadata: Pick<BuyerApplicationWizardMetadata, 'isListingEligibleForBenefit'>;
};

/**
 * Draws the part of the title that its text marks as `highlight`.
 */
const Highlight = ({ children }: { children?: ReactNode }) => (
  <TextH2PalmBig className="text-blue-500">{children}</TextH2PalmBig>
);

/** Before anything is sent, a buyer learns what paying in the app gives them. */
export const BuyerApplicationWizardPetPaymentEducation = ({
  navigation,
  id,
  backButton,
  nextButton,
  metadata: { isListingEligibleForBenefit },
}: Props) => {
  const { navigate } = useNavigation();
  // This flag changes the wide card in two ways at once. When on, the card is titled `reserve` and
  // can't be pressed; when off, it is titled `askToReserve` and opens the how-to variant.
  const isChatPayByPinEnabled = useFeatureFlag(FeatureFlags.ChatPayByPin);
  const reserveCard = getReserveCard(marketplace.currency.code, isChatPayByPinEnabled);
  // Kept in this component alone, so it starts off again whenever the step is mounted anew. It
  // matters just where `isRequired` is set: elsewhere the switch isn't drawn and the next button
  // stays enabled.
  const [isUnderstood, setIsUnderstood] = useState(false);
  const { values, isRequired } = marketplace.buyerApplicationWizard.petPaymentEducation;

  // Returns a handler and doesn't navigate by itself, so it can be called while rendering;
  // navigation waits for the press. Eligibility travels in the params because the modal is a
  // screen of its own and can't see this step's metadata.
  const open = (variant: PetPaymentsEducationVariant) => () =>
    navigate(ROOT_ROUTE.BuyerApplicationWizard, {
      screen: BUYER_APPLICATION_WIZARD_ROUTE.PetPaymentsEducationalModalScreen,
      params: { variant, isListingEligibleForBenefit },
    });
  // Shared by the value cards and the link below them, so whichever is pressed, the modal shows
  // the whole list and not the details of one card.
  const openValues = open(PetPaymentsEducationVariant.Values);

  // `onNext` is given this step's `id`, while `onBack` needs none. The row of cards uses each
  // `value` as its React key, which holds as long as a value occurs once in the card table.
  return (
    <BuyerApplicationWizardStepLayout
      onBack={() => navigation.onBack()}
      onNext={() => navigation.onNext(id)}
      backButtonText={backButton}
      nextButtonText={nextButton}
      nextButtonDisabled={isRequired && !isUnderstood}
      stepCounter={navigation.stepCounter}
    >
      <TextH2PalmBig role="heading">
        <RichText i18nKey="buyerApplicationWizard:petPayment.title" components={{ highlight: Highlight }} />
      </TextH2PalmBig>
      <TextPStandard className="text-content-secondary">
        {t('buyerApplicationWizard:petPayment.subtitle')}
      </TextPStandard>
      <View className="flex-row justify-center gap-200">
        {getPetPaymentEducationCards({ values, isListingEligibleForBenefit }).map(
          ({ icon, title, value }) => (
            <ValueCard
              key={value}
              name={icon}
              textKey={title}
              testID={`${value}-card`}
              style={{ flex: 1 }}
              onPress={openValues}
            />
          ),
        )}
      </View>
      <BaseLink className="self-end" text={t('petPayment:learnMoreButton')} onPress={openValues} />
      <ValueCard
        isWide
        name={reserveCard.icon}
        textKey={reserveCard.title}
        testID="ask-to-reserve-card"
        onPress={isChatPayByPinEnabled ? undefined : open(PetPaymentsEducationVariant.HowTo)}
      />
      {isRequired && (
        <View className="grow justify-end">
          <BaseSwitch
            testId="understandingToggle"
            label={t('buyerApplicationWizard:petPayment.understandingStatement')}
            value={isUnderstood}
            onValueChange={setIsUnderstood}
          />
        </View>
      )}
    </BuyerApplicationWizardStepLayout>
  );
};

/*
 * Frames the educational texts as a screen with a header, a scrolling body and a button that goes
 * back. The `variant` in the route params picks the body and the heading together. The screen
 * keeps no state and returns nothing to the step that opened it.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import {
  type PetPaymentsEducationalModalParams,
  PetPaymentsEducationVariant,
} from '../buyerApplicationWizardRoutes';
import { WizardHeader } from '../wizard/WizardHeader';
import { PetPaymentHowToModal } from './PetPaymentHowToModal';
import { PetPaymentValuesModal } from './PetPaymentValuesModal';

export const PetPaymentsEducationalModal = () => {
  const navigation = useNavigation();
  // A caller that leaves eligibility out gets false, so insurance isn't promised by default. The
  // how-to body doesn't use this value.
  const { variant, isListingEligibleForBenefit = false } =
    useUnwrapParams<PetPaymentsEducationalModalParams>();
  // Any variant other than `Values`, a missing one included, falls through to the how-to body.
  const isAboutValues = variant === PetPaymentsEducationVariant.Values;
  // The two texts stand under each other's names.
  const heading = isAboutValues ? 'educationalModal' : 'education';

  return (
    <BaseScreen edges={['top']} containerStyle={{ backgroundColor: colors['color-surface-primary'] }}>
      <WizardHeader title={t(`buyerApplicationWizard:petPayment.${heading}.heading`).trim()} />
      <ScrollView contentContainerClassName="gap-400 px-300 pt-250 pb-400">
        {isAboutValues ? (
          <PetPaymentValuesModal isListingEligibleForBenefit={isListingEligibleForBenefit} />
        ) : (
          <PetPaymentHowToModal />
        )}
      </ScrollView>
      <ButtonBar>
        <Button size="large" className="flex-1" onPress={() => navigation.goBack()}>
          {t('buyerApplicationWizard:petPayment.backButton')}
        </Button>
      </ButtonBar>
    </BaseScreen>
  );
};

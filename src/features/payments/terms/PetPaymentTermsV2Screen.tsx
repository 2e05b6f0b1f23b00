import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { TermsDescription } from './TermsDescription';
import { usePetPaymentTermsV2ScreenLogic } from './usePetPaymentTermsV2ScreenLogic';
import { useTermsCheckbox } from './useTermsCheckbox';

type Props = ReturnType<typeof usePetPaymentTermsV2ScreenLogic>;

const TermsView = ({
  isFetchingInsuranceEligibility,
  isBreedEligibleForInsurance,
  isSubmittingConfirmation,
  action,
}: Props) => {
  useNavigationOptions({ backButton: 'back-to-chat' });
  const { termsCheckbox, isTermsChecked } = useTermsCheckbox();

  if (isFetchingInsuranceEligibility) {
    return (
      <View className="flex-1 items-center justify-center bg-surface-background">
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <View className="flex-1 bg-surface-background">
      <ScrollView>
        <TermsDescription isBreedEligibleForInsurance={isBreedEligibleForInsurance} />
      </ScrollView>
      <ButtonBar isStacked>
        {termsCheckbox}
        <Button
          size="large"
          testID="chat-negotiation-make-payment-button"
          disabled={!isTermsChecked}
          loading={isSubmittingConfirmation}
          onPress={action}
        >
          {t('petPayment:terms-2.accept')}
        </Button>
      </ButtonBar>
    </View>
  );
};

export const PetPaymentTermsV2Screen = withLogic(usePetPaymentTermsV2ScreenLogic, TermsView);

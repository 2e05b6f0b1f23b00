import { Button } from '@/mobile-ui-library/button/Button';
import { t } from '@/translations/i18n';
import { useInsuranceNavigation } from './useInsuranceNavigation';

export const SkipButton = () => {
  const { navigateToCollectionSuccess } = useInsuranceNavigation();
  return (
    <Button
      variant="ghost-primary"
      className="-mr-250"
      testID="pet-insurance-skip-button"
      onPress={() => navigateToCollectionSuccess()}
    >
      {t('petInsurance:dataCollection.denyInsurance')}
    </Button>
  );
};

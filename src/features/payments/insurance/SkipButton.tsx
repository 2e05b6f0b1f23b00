import { Button } from '@/mobile-ui-library/button/Button';
import { t } from '@/translations/i18n';

export const SkipButton = ({ onPress }: { onPress: () => void }) => (
  <Button variant="ghost-primary" className="-mr-250" testID="pet-insurance-skip-button" onPress={onPress}>
    {t('petInsurance:dataCollection.denyInsurance')}
  </Button>
);

/*
 * Draws the two buttons at the foot of a wizard step. It knows nothing of the steps: the labels
 * arrive as names, which are translated here.
 */
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';
import type { BackButton, NextButton } from '../wizardRecords';

/**
 * The step layout extends this type and passes these props through unchanged.
 */
export type WizardNavigationProps = {
  onNext: () => void;
  onBack: () => void;
  nextButtonText: NextButton;
  backButtonText: BackButton;
  nextButtonDisabled?: boolean;
};

/**
 * The names double as translation keys, so a new back or next label needs its text under
 * buyerApplicationWizard:navigation.
 */
const text = (name: BackButton | NextButton) => t(`buyerApplicationWizard:navigation.${name}`);

/**
 * Only 'sendButton' brings an icon, so the config's choice of label also decides the look. The
 * flex values give the next button three parts of the width to one for the back button.
 */
export const BuyerApplicationWizardNavigation = ({
  onNext,
  onBack,
  nextButtonText,
  backButtonText,
  nextButtonDisabled = false,
}: WizardNavigationProps) => (
  <ButtonBar>
    <Button
      size="large"
      variant="ghost-primary"
      className="flex-1"
      testID="buyer-application-wizard-back-button"
      onPress={onBack}
    >
      {text(backButtonText)}
    </Button>
    <Button
      size="large"
      className="flex-3"
      testID="buyer-application-wizard-next-button"
      disabled={nextButtonDisabled}
      icon={
        nextButtonText === 'sendButton'
          ? ({ color, size }) => <BaseIcon name="Send" style={{ color, fontSize: size }} />
          : undefined
      }
      onPress={onNext}
    >
      {text(nextButtonText)}
    </Button>
  </ButtonBar>
);

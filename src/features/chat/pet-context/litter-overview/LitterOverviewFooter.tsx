/*
 * Draws the buttons under the litter overview: cancel and confirm while a choice awaits
 * confirmation, otherwise a single close button.
 */
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { t } from '@/translations/i18n';

type Props = {
  showConfirmActions: boolean;
  /**
   * Shown on the confirm button only; cancel stays pressable meanwhile.
   */
  isConfirmLoading: boolean;
  handleConfirm: () => void;
  /**
   * Cancel and close both call this, and nothing here tells them apart. Whether a change was given
   * up has to be known by whoever passes the function in.
   */
  onClose: () => void;
};

/** Pets that are only marked are confirmed or given up; otherwise there is nothing left but to close. */
export const LitterOverviewFooter = ({
  showConfirmActions,
  isConfirmLoading,
  handleConfirm,
  onClose,
}: Props) => (
  <View className="flex-row gap-200 border-t border-border-secondary px-300 pt-250">
    {showConfirmActions ? (
      <>
        <Button variant="ghost-danger" size="large" onPress={onClose}>
          {t('chat:petContext.litterOverview.cancel')}
        </Button>
        <Button
          size="large"
          className="flex-1"
          testID="litter-overview-confirm-button"
          loading={isConfirmLoading}
          onPress={handleConfirm}
        >
          {t('chat:petContext.litterOverview.confirmSelection')}
        </Button>
      </>
    ) : (
      <Button
        variant="ghost-primary"
        size="large"
        className="flex-1"
        testID="litter-overview-close-button"
        onPress={onClose}
      >
        {t('chat:petContext.litterOverview.close')}
      </Button>
    )}
  </View>
);

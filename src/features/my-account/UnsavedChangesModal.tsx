import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = {
  visible: boolean;
  onSave: () => void;
  onLeave: () => void;
  onCancel: () => void;
  isSaving?: boolean;
};

/** Asks whoever leaves a changed form what to do with the changes. */
export const UnsavedChangesModal = ({ visible, onSave, onLeave, onCancel, isSaving = false }: Props) => (
  <BaseModal
    visible={visible}
    onRequestClose={onCancel}
    title={t('myAccount:unsavedChangesModal.title')}
    footer={
      <View className="flex-row flex-wrap gap-200 px-300 pt-400">
        <Button
          className="min-w-[140px] flex-1 px-200"
          loading={isSaving}
          onPress={onSave}
          testID="save-and-continue-button"
        >
          {t('myAccount:unsavedChangesModal.saveAndContinue')}
        </Button>
        <Button
          variant="tertiary"
          className="min-w-[140px] flex-1 px-200"
          disabled={isSaving}
          onPress={onLeave}
          testID="leave-without-saving-button"
        >
          {t('myAccount:unsavedChangesModal.leaveWithoutSaving')}
        </Button>
      </View>
    }
  >
    <TextPStandard className="text-center">
      {t('myAccount:unsavedChangesModal.unsavedChangesMessage')}
    </TextPStandard>
  </BaseModal>
);

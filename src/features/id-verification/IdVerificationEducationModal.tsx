import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = { visible: boolean; loading: boolean; onClose: () => void; onConfirm: () => void };

const text = (key: string) => t(`idVerification:documents.modal.${key}`);
const steps = ['prepareId', 'smartphone'];

/** Says what the check will ask for, before it begins. */
export const IdVerificationEducationModal = ({ visible, loading, onClose, onConfirm }: Props) => (
  <BaseModal
    noHeader
    title={text('title')}
    visible={visible}
    onRequestClose={onClose}
    footer={
      <View className="mt-300 flex-row gap-200 px-300">
        <Button
          className="flex-1"
          variant="ghost-danger"
          testID="id-verification-education-modal-cancel-button"
          onPress={onClose}
        >
          {t('common:cancel')}
        </Button>
        <Button
          className="flex-1"
          variant="ghost-primary"
          testID="id-verification-education-modal-confirm-button"
          disabled={loading}
          onPress={onConfirm}
        >
          {t('common:confirm')}
        </Button>
      </View>
    }
  >
    <View className="gap-300">
      <View className="gap-200">
        <BaseIcon svg name="IdCard" width={24} height={24} />
        <TextH4Small role="heading">{text('title')}</TextH4Small>
      </View>
      {steps.map((step) => (
        <View key={step} className="gap-100">
          <TextH5SemiBold>{text(`${step}Title`)}</TextH5SemiBold>
          <TextPStandard className="text-content-secondary">{text(`${step}Description`)}</TextPStandard>
        </View>
      ))}
    </View>
  </BaseModal>
);

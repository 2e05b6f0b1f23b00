import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import type { ButtonVariant } from '@/mobile-ui-library/button/buttonClasses';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Choice = { text: string; variant: ButtonVariant; onPress: () => void };

type Props = {
  visible: boolean;
  title: string;
  description: string;
  descriptionTestID: string;
  choices: readonly Choice[];
  /** Side by side, in place of one above the other. */
  isRow?: boolean;
  onClose: () => void;
};

/** Asks before something that concerns the other one, or tells why it can't be done. */
export const ConfirmationModal = ({
  visible,
  title,
  description,
  descriptionTestID,
  choices,
  isRow = false,
  onClose,
}: Props) => (
  <BaseModal
    visible={visible}
    title={t(title)}
    onRequestClose={onClose}
    footer={
      <View className={`gap-200 px-300 pt-400 ${isRow ? 'flex-row' : ''}`}>
        {choices.map(({ text, ...choice }) => (
          <Button key={text} size="large" className={isRow ? 'flex-1' : ''} {...choice}>
            {t(text)}
          </Button>
        ))}
      </View>
    }
  >
    <TextPStandard testID={descriptionTestID} className="text-center">
      {t(description)}
    </TextPStandard>
  </BaseModal>
);

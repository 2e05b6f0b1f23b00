import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';

type Props = { modalVisible: boolean; onCloseModal: () => void; onConfirmChanges: () => void };

export const MenuDebugSettingsModal = ({ modalVisible, onCloseModal, onConfirmChanges }: Props) => (
  <BaseModal
    noHeader
    visible={modalVisible}
    footer={
      <View className="flex-row gap-200 px-300 pt-[20px]">
        <Button variant="secondary" className="flex-1" onPress={onCloseModal}>
          Cancel
        </Button>
        <Button className="flex-1" onPress={onConfirmChanges}>
          Confirm
        </Button>
      </View>
    }
  >
    <TextPStandard>The application will be restarted for the changes to be applied.</TextPStandard>
  </BaseModal>
);

/*
 * Asks before a pet parent is deleted. The animal itself is the switch: the modal is open as long
 * as petParent is set, so the caller opens it by passing one and closes it by taking it away.
 * Nothing is deleted here, for onConfirm only hands the id to the caller, who also reports the
 * progress through loading.
 */
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { OwnPetParent } from '../petParentParams';

type Props = {
  petParent?: OwnPetParent;
  loading: boolean;
  /**
   * Called by the keep button and by the modal's own request to close. The caller must then clear
   * petParent, or the modal stays open.
   */
  onClose: () => void;
  onConfirm: (id: string) => void;
};

/**
 * The name fills a gap in the title; the other texts are asked for without one.
 */
const say = (key: string, name?: string | null) =>
  t(`myAccount:profile.tabs.parents.deleteModal.${key}`, { name });

/**
 * The content is also built while no animal is set, hence the optional name and the check before
 * onConfirm.
 */
export const PetParentDeleteModal = ({ petParent, loading, onClose, onConfirm }: Props) => (
  <BaseModal
    noHeader
    visible={Boolean(petParent)}
    title={say('title', petParent?.name)}
    onRequestClose={onClose}
    footer={
      <View className="flex-row flex-wrap gap-200 px-300 pt-400">
        <Button variant="ghost-primary" className="min-w-[150px] flex-1 px-0" onPress={onClose}>
          {say('keepParent')}
        </Button>
        <Button
          variant="ghost-danger"
          className="min-w-[150px] flex-1 px-0"
          loading={loading}
          icon={({ color }) => <BaseIcon name="Trash" style={{ fontSize: 20, color }} />}
          onPress={() => petParent && onConfirm(petParent.id)}
        >
          {say('deleteAnyways')}
        </Button>
      </View>
    }
  >
    <View className="items-center gap-200">
      <BaseIcon name="Trash" style={{ fontSize: 32, color: colors['color-error-dark'] }} />
      <TextH4Small role="heading" className="text-center">
        {say('title', petParent?.name)}
      </TextH4Small>
      <TextPStandard className="text-center">{say('description')}</TextPStandard>
    </View>
  </BaseModal>
);

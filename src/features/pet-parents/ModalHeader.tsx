import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const ModalHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View className="h-[48px] flex-row items-center px-300">
    <TouchableOpacity
      role="button"
      aria-label={t('common:close')}
      className="w-[40px]"
      hitSlop={{ right: 25, bottom: 15 }}
      onPress={onClose}
    >
      <BaseIcon name="Close" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
    </TouchableOpacity>
    <TextH4Small role="heading" numberOfLines={1} className="flex-1 text-center">
      {title}
    </TextH4Small>
    <View className="w-[40px]" />
  </View>
);

/*
 * Draws the top row of a modal: the title and, if `onClose` is given, a close button beside it.
 * `BaseModal` hands its `onRequestClose` straight to this button, so the short wait it applies to
 * taps beside the card does not hold here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextH3PalmMedium } from '../text/TextH3PalmMedium';
import { colors } from '../theme/theme';

type Props = { title?: string; onClose?: () => void; style?: StyleProp<ViewStyle> };

/**
 * Widens the 16 high icon by 20 on each side, to a touch area of about 56.
 */
const HIT_SLOP = { top: 20, right: 20, bottom: 20, left: 20 };

export const BaseModalHeader = ({ title, onClose, style }: Props) => (
  <View className="flex-row items-center justify-between border-b border-grey-100 p-300">
    <View className="shrink" style={style}>
      <TextH3PalmMedium role="heading" className="text-grey-700">
        {title}
      </TextH3PalmMedium>
    </View>
    {onClose && (
      <TouchableOpacity
        role="button"
        aria-label={t('common:close')}
        testID="BaseModalClose"
        hitSlop={HIT_SLOP}
        className="ml-300"
        onPress={onClose}
      >
        <BaseIcon name="Close" style={{ fontSize: 16, color: colors.black }} />
      </TouchableOpacity>
    )}
  </View>
);

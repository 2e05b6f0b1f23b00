/*
 * Fills its parent with a plain ground and a centred video or picture icon. Through `style` a
 * caller can give another ground, as `BaseImage` does with its frame's colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '../icon/BaseIcon';
import { colors } from '../theme/theme';

type Props = { style?: StyleProp<ViewStyle>; isVideoThumbnail?: boolean };

export const BaseImagePlaceholder = ({ style, isVideoThumbnail }: Props) => (
  <View className="size-full items-center justify-center bg-surface-background" style={style}>
    <BaseIcon
      name={isVideoThumbnail ? 'Video' : 'Picture'}
      style={{ fontSize: 34, color: colors['grey-300'] }}
    />
  </View>
);

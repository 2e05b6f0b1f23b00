import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';

/** `current` counts from 0. */
type Props = { current: number; total: number; style?: StyleProp<ViewStyle> };

export const MediaCounterSlider = ({ current, total, style }: Props) => (
  <View
    pointerEvents="none"
    className="absolute right-200 bottom-200 h-[20px] justify-center rounded-[4px] bg-surface-invert px-[6px]"
    style={style}
  >
    <TextPCaptionSemiBold className="text-white">
      {current + 1}/{total}
    </TextPCaptionSemiBold>
  </View>
);

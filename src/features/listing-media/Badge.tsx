/*
 * Draws a title in one theme colour on another, both looked up by name. The caller's style comes
 * after the background in the array, so it can override it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { type ColorName, colors } from '@/mobile-ui-library/theme/theme';

type Props = { title: string; bgColor: ColorName; textColor: ColorName; style?: StyleProp<ViewStyle> };

/** A small coloured label, as wide as its text. */
export const Badge = ({ title, bgColor, textColor, style }: Props) => (
  <View
    className="self-start rounded-[4px] px-100 py-50"
    style={[{ backgroundColor: colors[bgColor] }, style]}
  >
    <TextPCaptionSemiBold style={{ color: colors[textColor] }}>{title}</TextPCaptionSemiBold>
  </View>
);

import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextPCaptionSemiBold } from './text/TextPCaptionSemiBold';
import { type ColorName, colors } from './theme/theme';

type Props = {
  status: string;
  bgColor: ColorName;
  color: ColorName;
  /** Moves the box, which otherwise lies in its holder's lower left corner. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A `containerStyle` for a badge among other things, in place of a picture's corner. */
export const inTheFlow = { position: 'relative', bottom: 0, left: 0 } as const;

/** A small coloured mark in capitals. */
export const Badge = ({ status, bgColor, color, containerStyle }: Props) => (
  <View
    className="absolute bottom-200 left-200 rounded-[4px] px-[6px] py-50"
    style={[containerStyle, { backgroundColor: colors[bgColor] }]}
  >
    <TextPCaptionSemiBold className="text-[10px] uppercase" style={{ color: colors[color] }}>
      {status}
    </TextPCaptionSemiBold>
  </View>
);

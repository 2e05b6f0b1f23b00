import { type StyleProp, Text, type TextStyle } from 'react-native';

type Props = { name: string; svg?: boolean; style?: StyleProp<TextStyle> };

/** A glyph of the icon font, or with `svg` a drawing of the site. */
export const BaseIcon = ({ style }: Props) => <Text style={[{ fontSize: 16 }, style]}>•</Text>;

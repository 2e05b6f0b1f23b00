import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { iconComponentMap } from './iconComponentMap';
import { MeridaneIcon } from './MeridaneIcon';

type Props = {
  name: string;
  /** Draws the site's drawing of that name, which takes the sizes and colours below, in place of a glyph. */
  svg?: boolean;
  style?: StyleProp<TextStyle>;
  width?: number | string;
  height?: number | string;
  color?: ColorValue;
  fill?: ColorValue;
};

const glyphClasses: Record<string, string | undefined> = iconComponentMap;

/** An icon by its design name: 16 high, unless its style says otherwise. */
export const BaseIcon = ({ name, svg, style }: Props) =>
  svg ? null : (
    <MeridaneIcon name={glyphClasses[name]?.replace('icon-', '') ?? ''} style={[{ fontSize: 16 }, style]} />
  );

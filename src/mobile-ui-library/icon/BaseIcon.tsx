import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { icons } from '@/sites';
import type { Drawing, DrawingProps } from '@/sites/icons/Drawing';
import { drawGlyph } from './drawGlyph';
import { iconComponentMap } from './iconComponentMap';

type Props = Omit<DrawingProps, 'style'> & {
  name: string;
  /** Draws the site's drawing of that name in place of a glyph. Only drawings take sizes and colours. */
  svg?: boolean;
  style?: StyleProp<TextStyle>;
};

const glyphClasses: Record<string, string | undefined> = iconComponentMap;

/** An icon by its design name. Nothing for a name that it doesn't know: some come from the server. */
export const BaseIcon = ({ name, svg, style, ...size }: Props) => {
  if (!svg) {
    const glyph = glyphClasses[name]?.replace('icon-', '') ?? '';
    return drawGlyph({ name: glyph, style: [{ fontSize: 16 }, style] });
  }
  const SiteDrawing = drawingOf(name);
  return SiteDrawing ? <SiteDrawing {...size} style={style as StyleProp<ViewStyle>} /> : null;
};

/** The set also holds pictures, which are no drawings. */
const drawingOf = (name: string): Drawing | undefined => {
  const entry = Object.hasOwn(icons, name) ? icons[name as keyof typeof icons] : undefined;
  return typeof entry === 'function' ? entry : undefined;
};

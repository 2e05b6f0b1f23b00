import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import glyphCodes from './glyphCodes.generated.json';

export type Props = { name: string; style?: StyleProp<TextStyle> };

const codes: Record<string, number | undefined> = glyphCodes;

/** For `BaseIcon`: a screen has dozens of icons, and a component less for each. */
export const drawGlyph = ({ name, style }: Props) => {
  const code = codes[name];
  if (code === undefined) return null;
  const flat = StyleSheet.flatten(style);
  return (
    <Text
      accessible={false}
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[styles.glyph, { lineHeight: flat?.fontSize }, flat]}
    >
      {String.fromCodePoint(code)}
    </Text>
  );
};

const styles = StyleSheet.create({
  glyph: { fontFamily: 'Meridane-v2', fontWeight: 'normal', fontStyle: 'normal', includeFontPadding: false },
});

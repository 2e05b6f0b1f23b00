import { aliases } from './aliases';
import { fonts } from './fonts';
import { palette } from './palette';
import { spacing } from './spacing';

/** Colours by palette step ("grey-500") and by purpose ("color-content-primary"). */
export const colors = { ...palette, ...aliases } as const;
export type ColorName = keyof typeof colors;

/** The colour that a class such as "text-content-invert" or "accent-brand" stands for. */
export const colorOfClass = (className: string): string | undefined => {
  const name = className.slice(className.indexOf('-') + 1);
  return colors[`color-${name}` as ColorName] ?? colors[name as ColorName];
};

export const theme = {
  colors,
  spacing,
  fonts,
  baseShadow: { shadowOpacity: 0.15, elevation: 1 },
  variables: { buttonRadius: { value: 600, unit: 'px' } },
} as const;

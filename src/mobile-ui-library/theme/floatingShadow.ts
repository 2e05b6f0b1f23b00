import { colors, theme } from './theme';

/** Of what floats over a page. */
export const floatingShadow = {
  ...theme.baseShadow,
  shadowColor: colors['grey-900'],
  shadowOffset: { width: 0, height: 3 },
  shadowRadius: 6,
};

import { colors } from '../theme/theme';

type Ends = { on: string; off: string };
type State = { disabled: boolean; hasError: boolean };

const same = (color: string): Ends => ({ on: color, off: color });

export const getTrackBackgroundColors = ({ disabled, hasError }: State): Ends => {
  if (hasError) return same(colors['red-100']);
  if (disabled) return same(colors['grey-100']);
  return { on: colors['green-500'], off: colors.white };
};

export const getTrackBorderColors = ({ disabled, hasError }: State): Ends => {
  if (hasError) return same(colors['red-500']);
  if (disabled) return same(colors['grey-300']);
  return { on: colors['green-500'], off: colors['grey-300'] };
};

export const getThumbColors = ({ disabled, hasError }: State): Ends => {
  if (hasError) return same(colors['red-500']);
  if (disabled) return same(colors['grey-300']);
  return { on: colors.white, off: colors['grey-300'] };
};

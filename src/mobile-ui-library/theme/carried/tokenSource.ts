import { aliases } from '../aliases';
import { palette } from '../palette';
import { theme as ownTheme } from '../theme';

export enum FontType {
  Heading = 'Heading',
  Text = 'Text',
  Webfont = 'Webfont',
}

const { 'black-60': _notInTheSource, ...shared } = palette;

/** The tokens as the design tool writes them. The app's own stand in `palette.ts` and `aliases.ts`. */
export const colors = {
  ...shared,
  'yellow-50': '#fffce5',
  black: '#000000',
  'black-80': 'rgba(0 0 0 / 80%)',
  'black-40': 'rgba(0 0 0 / 40%)',
  white: '#ffffff',
  'white-90': 'rgba(255 255 255 / 90%)',
  'white-40': 'rgba(255 255 255 / 40%)',
  'white-15': 'rgba(255 255 255 / 15%)',
  'white-5': 'rgba(255 255 255 / 5%)',
  'white-0': '#ffffff',
} as const;

export const tokenColors = {
  ...aliases,
  'color-content-invert': colors.white,
  'color-surface-primary': colors.white,
  'color-surface-boost': colors['yellow-50'],
  'color-action-tertiary': colors['white-0'],
  'color-graph-darkblue': colors['blue-500'],
  'color-graph-grey': colors['grey-300'],
  'color-graph-yellow': colors['yellow-500'],
} as const;

const font = (name: string, type: FontType, weight: string[]) => ({
  name,
  weight,
  type,
  generic: 'sans-serif',
  isVariableFont: false,
});

export const theme = {
  colors: { ...colors, ...tokenColors },
  fonts: [
    font('Spoof', FontType.Heading, ['600']),
    font('WorkSans', FontType.Text, ['400', '600']),
    font('Meridane-v2', FontType.Webfont, ['normal']),
  ],
  variables: ownTheme.variables,
} as const;

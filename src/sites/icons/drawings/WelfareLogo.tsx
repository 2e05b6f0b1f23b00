// Made by scripts/drawings.mjs from assets/drawings/shared/WelfareLogo.svg: change it there.
import { G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { PawPrint } from '@/sites/icons/parts/PawPrint';

/**
 * Draws a paw print on a green heart. PawPrint's ellipses name no fill, so the white on the group
 * is what colours them; without it they would not be white.
 */
export const WelfareLogo = (props: DrawingProps) => (
  <Canvas viewBox="0 0 48 48" {...props}>
    <Path fill="#0a6638" d="M24 45C-3 28 0 5 14 4 19 4 23 7 24 11 25 7 29 4 34 4 48 5 51 28 24 45Z" />
    <G fill="#fff" transform="translate(24 22) scale(.62)">
      <PawPrint />
    </G>
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/AgriaLogo.svg: change it there.
import { Circle, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * The box is 80 by 32, so a height of 16 alone gives a width of 40. Stroke and dot name their own
 * colour, so `color` does not change them; `fill="none"` keeps the open letter curves from being
 * filled.
 */
export const AgriaLogo = (props: DrawingProps) => (
  <Canvas viewBox="0 0 80 32" naturalHeight={32} {...props}>
    <Path
      fill="none"
      stroke="#161511"
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M2 23L9.500 6L17 23M4.800 17H14.200M31 12V23.500C31 30 21 30 20.800 26.500M31 17.500A5.200 5.500 0 1 1 20.600 17.500A5.200 5.500 0 1 1 31 17.500M37 23V12M37 17C37.300 13.500 40 11.800 43 12.200M48.500 12V23M64 12V23M64 17.500A5.200 5.500 0 1 1 53.600 17.500A5.200 5.500 0 1 1 64 17.500"
    />
    <Circle cx={48.5} cy={6.8} r={1.8} fill="#161511" />
  </Canvas>
);

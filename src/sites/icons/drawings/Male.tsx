// Made by scripts/drawings.mjs from assets/drawings/shared/Male.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws the male sign as one path: a ring of outer radius 84 and inner radius 60 with an arrow to
 * the upper right. Its colour comes through Canvas.
 */
export const Male = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={16} ownColor="#171711" {...props}>
    <Path d="M216,28H168a12,12,0,0,0,0,24h19L154.28,84.74a84,84,0,1,0,17,17L204,69V88a12,12,0,0,0,24,0V40A12,12,0,0,0,216,28ZM146.41,194.46a60,60,0,1,1,0-84.87A60.1,60.1,0,0,1,146.41,194.46Z" />
  </Canvas>
);

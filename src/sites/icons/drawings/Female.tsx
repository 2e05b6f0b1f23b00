// Made by scripts/drawings.mjs from assets/drawings/shared/Female.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws the female sign as one path: a ring of outer radius 84 and inner radius 60 above a cross.
 * It sets no fill, leaving the colour to Canvas.
 */
export const Female = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={16} ownColor="#171711" {...props}>
    <Path d="M212,96a84,84,0,1,0-96,83.13V196H88a12,12,0,0,0,0,24h28v20a12,12,0,0,0,24,0V220h28a12,12,0,0,0,0-24H140V179.13A84.12,84.12,0,0,0,212,96ZM68,96a60,60,0,1,1,60,60A60.07,60.07,0,0,1,68,96Z" />
  </Canvas>
);

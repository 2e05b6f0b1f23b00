// Made by scripts/drawings.mjs from assets/drawings/shared/IconBigLeft.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a rounded arrow pointing left as one path on a 256-unit square. The path sets no fill, so
 * its colour comes through Canvas and ownColor.
 */
export const IconBigLeft = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} ownColor="#0a6638" {...props}>
    <Path d="M228,128a12,12,0,0,1-12,12H69l51.52,51.51a12,12,0,0,1-17,17l-72-72a12,12,0,0,1,0-17l72-72a12,12,0,0,1,17,17L69,116H216A12,12,0,0,1,228,128Z" />
  </Canvas>
);

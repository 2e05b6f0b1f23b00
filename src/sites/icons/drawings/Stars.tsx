// Made by scripts/drawings.mjs from assets/drawings/shared/Stars.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a large four-pointed star and two small plus signs from three closed subpaths of one path,
 * so they share a single colour. Each subpath after the first starts with a relative or absolute
 * move, and the order does not matter because they stand apart.
 */
export const Stars = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} ownColor="#ffe500" {...props}>
    <Path d="M208,144a15.78,15.78,0,0,1-10.42,14.94L146,178l-19,51.62a15.92,15.92,0,0,1-29.88,0L78,178l-51.62-19a15.92,15.92,0,0,1,0-29.88L78,110l19-51.62a15.92,15.92,0,0,1,29.88,0L146,110l51.62,19A15.78,15.78,0,0,1,208,144ZM152,48h16V64a8,8,0,0,0,16,0V48h16a8,8,0,0,0,0-16H184V16a8,8,0,0,0-16,0V32H152a8,8,0,0,0,0,16Zm88,32h-8V72a8,8,0,0,0-16,0v8h-8a8,8,0,0,0,0,16h8v8a8,8,0,0,0,16,0V96h8a8,8,0,0,0,0-16Z" />
  </Canvas>
);

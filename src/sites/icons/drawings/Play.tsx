// Made by scripts/drawings.mjs from assets/drawings/shared/Play.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a play triangle as one filled outline in a 256-unit square. The path sets no fill; colour
 * goes to Canvas through ownColor, which props can replace because they are spread last.
 */
export const Play = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} ownColor="#0a6638" {...props}>
    <Path d="M240,128a15.74,15.74,0,0,1-7.6,13.51L88.32,229.65a16,16,0,0,1-16.2.3A15.86,15.86,0,0,1,64,216.13V39.87a15.86,15.86,0,0,1,8.12-13.82,16,16,0,0,1,16.2.3L232.4,114.49A15.74,15.74,0,0,1,240,128Z" />
  </Canvas>
);

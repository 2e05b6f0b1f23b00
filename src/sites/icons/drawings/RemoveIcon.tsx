// Made by scripts/drawings.mjs from assets/drawings/shared/RemoveIcon.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a disc with a cross cut out of it, all in one path. The cross runs clockwise and the disc
 * anticlockwise, so the nonzero fill rule leaves a hole that shows the background.
 */
export const RemoveIcon = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} ownColor="#595143" {...props}>
    <Path d="M128,24A104,104,0,1,0,232,128,104.11,104.11,0,0,0,128,24Zm37.66,130.34a8,8,0,0,1-11.32,11.32L128,139.31l-26.34,26.35a8,8,0,0,1-11.32-11.32L116.69,128,90.34,101.66a8,8,0,0,1,11.32-11.32L128,116.69l26.34-26.35a8,8,0,0,1,11.32,11.32L139.31,128Z" />
  </Canvas>
);

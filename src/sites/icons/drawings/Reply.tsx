// Made by scripts/drawings.mjs from assets/drawings/shared/Reply.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws an arrow pointing left with a tail that curves down to the right. It is a filled outline,
 * not a stroke: the shaft's edges at y 92 and 116 set its 24-unit thickness.
 */
export const Reply = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={16} ownColor="#595143" {...props}>
    <Path d="M236,200a12,12,0,0,1-24,0,84.09,84.09,0,0,0-84-84H61l27.52,27.51a12,12,0,0,1-17,17l-48-48a12,12,0,0,1,0-17l48-48a12,12,0,0,1,17,17L61,92h67A108.12,108.12,0,0,1,236,200Z" />
  </Canvas>
);

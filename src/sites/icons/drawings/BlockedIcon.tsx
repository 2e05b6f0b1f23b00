// Made by scripts/drawings.mjs from assets/drawings/shared/BlockedIcon.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * The path names no fill, so it takes `fill`, then `color`, then the red given here. With no size
 * asked for it is 16 by 16.
 */
export const BlockedIcon = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={16} ownColor="#bf2713" {...props}>
    <Path d="M128,20A108,108,0,1,0,236,128,108.12,108.12,0,0,0,128,20Zm84,108a83.6,83.6,0,0,1-16.75,50.28L77.72,60.75A84,84,0,0,1,212,128ZM44,128A83.6,83.6,0,0,1,60.75,77.72L178.28,195.25A84,84,0,0,1,44,128Z" />
  </Canvas>
);

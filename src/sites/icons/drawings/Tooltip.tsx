// Made by scripts/drawings.mjs from assets/drawings/shared/Tooltip.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a ringed letter i in one path. The ring's inner circle, radius 84, runs against the outer
 * one, radius 108, and so cuts a hole; the dot and stem inside it still fill.
 */
export const Tooltip = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={20} ownColor="#0d71a8" {...props}>
    <Path d="M108,84a16,16,0,1,1,16,16A16,16,0,0,1,108,84Zm128,44A108,108,0,1,1,128,20,108.12,108.12,0,0,1,236,128Zm-24,0a84,84,0,1,0-84,84A84.09,84.09,0,0,0,212,128Zm-72,36.68V132a20,20,0,0,0-20-20,12,12,0,0,0-4,23.32V168a20,20,0,0,0,20,20,12,12,0,0,0,4-23.32Z" />
  </Canvas>
);

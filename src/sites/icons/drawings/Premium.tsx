// Made by scripts/drawings.mjs from assets/drawings/shared/Premium.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a crown as one outline, mirrored about x = 128: its outer points start at x 44 and 212,
 * which add up to 256. An edit to one side needs its mirror image on the other.
 */
export const Premium = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={20} ownColor="#0a6638" {...props}>
    <Path d="M239.75,90.81c0,.11,0,.21-.07.32L217,195a16,16,0,0,1-15.72,13H54.71A16,16,0,0,1,39,195L16.32,91.13c0-.11-.05-.21-.07-.32A16,16,0,0,1,44,77.39l33.67,36.29,35.8-80.29a1,1,0,0,0,0-.1,16,16,0,0,1,29.06,0,1,1,0,0,0,0,.1l35.8,80.29L212,77.39a16,16,0,0,1,27.71,13.42Z" />
  </Canvas>
);

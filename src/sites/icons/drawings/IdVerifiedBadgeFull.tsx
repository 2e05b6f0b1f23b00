// Made by scripts/drawings.mjs from assets/drawings/shared/IdVerifiedBadgeFull.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a tick on a badge whose rim is made of eight equal arcs. The badge sets no fill and no
 * ownColor is given, so its colour is inherited, while the tick is fixed white and must be painted
 * second to show.
 */
export const IdVerifiedBadgeFull = (props: DrawingProps) => (
  <Canvas viewBox="0 0 16 16" {...props}>
    <Path d="M13.45 5.74A2.42 2.42 0 0 1 13.45 10.26A2.42 2.42 0 0 1 10.26 13.45A2.42 2.42 0 0 1 5.74 13.45A2.42 2.42 0 0 1 2.55 10.26A2.42 2.42 0 0 1 2.55 5.74A2.42 2.42 0 0 1 5.74 2.55A2.42 2.42 0 0 1 10.26 2.55A2.42 2.42 0 0 1 13.45 5.74Z" />
    <Path
      fill="#fff"
      fillRule="evenodd"
      d="M10.8 5.8A.75.75 0 0 1 10.86 6.86L7.84 10.23A.75.75 0 0 1 6.74 10.26L5.28 8.78A.75.75 0 0 1 6.35 7.73L7.25 8.64 9.74 5.86A.75.75 0 0 1 10.8 5.8Z"
    />
  </Canvas>
);

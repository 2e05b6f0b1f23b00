// Made by scripts/drawings.mjs from assets/drawings/shared/Facebook.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws the Facebook letter alone in fixed blue. The viewBox starts at 27, 50 because the path
 * runs from y 50 to 256, which fills the 206-unit height exactly.
 */
export const Facebook = (props: DrawingProps) => (
  <Canvas viewBox="27 50 206 206" naturalHeight={24} {...props}>
    <Path
      fill="#1877f2"
      d="M177.825 165l5.675-37H148v-24.01C148 93.866 152.959 84 168.86 84H185V52.5S170.352 50 156.347 50C127.11 50 108 67.72 108 99.8V128H75.5v37H108v91H148V165z"
    />
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/FacebookCircle.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws the Facebook badge from two fixed-colour paths that fit together. The blue disc has the
 * letter cut out of it, and the white path fills that gap, so the letter stays white on any
 * background. Both outlines share the letter's edges and have to change together.
 */
export const FacebookCircle = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} {...props}>
    <Path
      fill="#1877f2"
      d="M256 128C256 57.308 198.692 0 128 0S0 57.308 0 128c0 63.888 46.808 116.843 108 126.445V165H75.5v-37H108V99.8c0-32.08 19.11-49.8 48.348-49.8C170.352 50 185 52.5 185 52.5V84h-16.14C152.959 84 148 93.867 148 103.99V128h35.5l-5.675 37H148v89.445c61.192-9.602 108-62.556 108-126.445"
    />
    <Path
      fill="#fff"
      d="m177.825 165l5.675-37H148v-24.01C148 93.866 152.959 84 168.86 84H185V52.5S170.352 50 156.347 50C127.11 50 108 67.72 108 99.8V128H75.5v37H108v89.445A129 129 0 0 0 128 256a129 129 0 0 0 20-1.555V165z"
    />
  </Canvas>
);

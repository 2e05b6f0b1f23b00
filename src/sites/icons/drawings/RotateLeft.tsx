// Made by scripts/drawings.mjs from assets/drawings/shared/RotateLeft.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws an anticlockwise arrow as one filled outline. The outer arc has radius 100 and the inner
 * one 76, which gives a 24-unit band; changing one radius alone would make the band thicker or
 * thinner.
 */
export const RotateLeft = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={22} ownColor="#0a6638" {...props}>
    <Path d="M228,128a100,100,0,0,1-98.66,100H128a99.39,99.39,0,0,1-68.62-27.29,12,12,0,0,1,16.48-17.45,76,76,0,1,0-1.57-109c-.13.13-.25.25-.39.37L54.89,92H72a12,12,0,0,1,0,24H24a12,12,0,0,1-12-12V56a12,12,0,0,1,24,0V76.72L57.48,57.06A100,100,0,0,1,228,128Z" />
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/olvane/SwedishFlag.svg: change it there.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const SwedishFlag = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 18" {...props}>
    <Rect width={24} height={18} rx={3} fill="#006aa7" />
    <Path stroke="#fecc02" strokeWidth={3.6} d="M0 9H24M8.5 0V18" />
  </Canvas>
);

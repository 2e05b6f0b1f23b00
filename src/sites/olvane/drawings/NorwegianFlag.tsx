// Made by scripts/drawings.mjs from assets/drawings/olvane/NorwegianFlag.svg: change it there.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const NorwegianFlag = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 18" {...props}>
    <Rect width={24} height={18} rx={3} fill="#ba0c2f" />
    <Path stroke="#fff" strokeWidth={4.6} d="M0 9H24M8.5 0V18" />
    <Path stroke="#00205b" strokeWidth={2.3} d="M0 9H24M8.5 0V18" />
  </Canvas>
);

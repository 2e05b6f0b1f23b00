// Made by scripts/drawings.mjs from assets/drawings/olvane/DanishFlag.svg: change it there.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const DanishFlag = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 18" {...props}>
    <Rect width={24} height={18} rx={3} fill="#c8102e" />
    <Path stroke="#fff" strokeWidth={2.6} d="M0 9H24M8.5 0V18" />
  </Canvas>
);

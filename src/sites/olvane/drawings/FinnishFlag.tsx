// Made by scripts/drawings.mjs from assets/drawings/olvane/FinnishFlag.svg: change it there.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const FinnishFlag = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 18" {...props}>
    <Rect width={24} height={18} rx={3} fill="#fff" />
    <Rect x={0.5} y={0.5} width={23} height={17} rx={2.5} fill="none" stroke="#ebe6df" />
    <Path stroke="#002f6c" strokeWidth={4.6} d="M0 9H24M8.5 0V18" />
  </Canvas>
);

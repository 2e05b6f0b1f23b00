// Made by scripts/drawings.mjs from assets/drawings/olvane/SpanishFlag.svg: change it there.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const SpanishFlag = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 18" {...props}>
    <Rect width={24} height={18} rx={3} fill="#aa151b" />
    <Path fill="#f1bf00" d="M0 4.5H24V13.5H0Z" />
  </Canvas>
);

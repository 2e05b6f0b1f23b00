// Made by scripts/drawings.mjs from assets/drawings/shared/Ellipsis.svg: change it there.
import { Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const Ellipsis = (props: DrawingProps) => (
  <Canvas viewBox="0 0 16 8" naturalHeight={7} ownColor="#0a6638" {...props}>
    <Rect width={16} height={8} rx={4} />
  </Canvas>
);

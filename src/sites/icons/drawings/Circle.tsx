// Made by scripts/drawings.mjs from assets/drawings/shared/Circle.svg: change it there.
import { Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

export const Circle = (props: DrawingProps) => (
  <Canvas viewBox="0 0 8 8" naturalHeight={7} ownColor="#b0a082" {...props}>
    <Rect width={8} height={8} rx={4} />
  </Canvas>
);

import { Rect } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const Ellipsis = ({ color = '#0a6638', ...props }: DrawingProps) => (
  <Canvas viewBox="0 0 16 8" color={color} {...props}>
    <Rect width={16} height={8} rx={4} />
  </Canvas>
);

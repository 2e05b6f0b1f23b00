import { Circle as Disc } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const Circle = ({ color = '#b0a082', ...props }: DrawingProps) => (
  <Canvas viewBox="0 0 8 8" color={color} {...props}>
    <Disc cx={4} cy={4} r={4} />
  </Canvas>
);

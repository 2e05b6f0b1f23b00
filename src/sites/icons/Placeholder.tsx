import { Circle } from 'react-native-svg';
import { Canvas } from './Canvas';
import type { DrawingProps } from './Drawing';

/** Holds the place of a drawing that is not made yet. */
export const Placeholder = ({ color = '#0a6638', ...props }: DrawingProps) => (
  <Canvas viewBox="0 0 24 24" color={color} {...props}>
    <Circle cx={12} cy={12} r={9} />
  </Canvas>
);

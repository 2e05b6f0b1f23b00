import { Path } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const IdVerifiedBadgeFull = ({ fill, ...props }: DrawingProps) => (
  <Canvas viewBox="0 0 16 16" {...props}>
    <Path
      fill={fill}
      d="M8 1a2.4 2.4 0 0 1 2.05 1.05 2.4 2.4 0 0 1 2.9.95 2.4 2.4 0 0 1 .95 2.95A2.4 2.4 0 0 1 15 8a2.4 2.4 0 0 1-1.1 2.05 2.4 2.4 0 0 1-.95 2.9 2.4 2.4 0 0 1-2.9.95A2.4 2.4 0 0 1 8 15a2.4 2.4 0 0 1-2.05-1.1 2.4 2.4 0 0 1-2.9-.95 2.4 2.4 0 0 1-.95-2.9A2.4 2.4 0 0 1 1 8a2.4 2.4 0 0 1 1.1-2.05 2.4 2.4 0 0 1 .95-2.95 2.4 2.4 0 0 1 2.9-.95A2.4 2.4 0 0 1 8 1Z"
    />
    <Path
      fill="#fff"
      fillRule="evenodd"
      d="M10.8 5.8a.75.75 0 0 1 .05 1.06l-3.05 3.4a.75.75 0 0 1-1.1.02L5.26 8.7a.75.75 0 1 1 1.08-1.04l.88.92L9.74 5.85a.75.75 0 0 1 1.06-.05Z"
    />
  </Canvas>
);

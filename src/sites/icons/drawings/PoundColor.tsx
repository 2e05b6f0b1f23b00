// Made by scripts/drawings.mjs from assets/drawings/shared/PoundColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a pound sign on a pale disc, with a faint layer at 0.2 opacity under the solid strokes.
 * The sign keeps its 256-unit coordinates: 256 × .09375 = 24, and the move by 8 centres it in the
 * 40-unit box, so (128,128) lands on (20,20).
 */
export const PoundColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#fffacc" />
    <G transform="translate(8 8) scale(.09375)">
      <Path fill="#6b4c02" opacity={0.2} d="M168,208H60a36,36,0,0,0,36-36V84a44,44,0,0,1,72-33.95Z" />
      <Path
        fill="#6b4c02"
        d="M196,208a12,12,0,0,1-12,12H56a12,12,0,0,1,0-24h4a24,24,0,0,0,24-24V140H56a12,12,0,0,1,0-24H84V84a56,56,0,0,1,91.63-43.21A12,12,0,0,1,160.35,59.3,31.66,31.66,0,0,0,140,52a32,32,0,0,0-32,32v32h28a12,12,0,0,1,0,24H108v32a47.74,47.74,0,0,1-6.44,24H184A12,12,0,0,1,196,208Z"
      />
    </G>
  </Canvas>
);

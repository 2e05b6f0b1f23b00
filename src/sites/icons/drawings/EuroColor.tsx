// Made by scripts/drawings.mjs from assets/drawings/shared/EuroColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a two-tone euro sign on a pale yellow disc. The group maps the sign's 256-unit grid into
 * the 40-unit box: its middle, 128, becomes 128 × .09375 + 8 = 20, the centre of the disc. The
 * faint tint must stay first to lie beneath the solid strokes.
 */
export const EuroColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#fffacc" />
    <G transform="translate(8 8) scale(.09375)">
      <Path
        fill="#6b4c02"
        opacity={0.2}
        d="M184,58.33V197.67A72,72,0,0,1,64,144V112A72,72,0,0,1,184,58.33Z"
      />
      <Path
        fill="#6b4c02"
        d="M192.94,189.66a12,12,0,0,1-.94,17A84,84,0,0,1,53.55,160H40a12,12,0,0,1,0-24H52V120H40a12,12,0,0,1,0-24H53.55A84,84,0,0,1,192,49.39a12,12,0,0,1-16,17.89A60,60,0,0,0,78.18,96H136a12,12,0,0,1,0,24H76v16h44a12,12,0,0,1,0,24H78.18A60,60,0,0,0,176,188.72,12,12,0,0,1,192.94,189.66Z"
      />
    </G>
  </Canvas>
);

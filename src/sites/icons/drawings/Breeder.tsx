// Made by scripts/drawings.mjs from assets/drawings/shared/Breeder.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';

/**
 * Later shapes cover earlier ones: ribbon tails, rosette, yellow disc, shoulders, head. The
 * rosette is twelve arcs whose ends lie 100 units from (160, 134), so the disc of radius 84 around
 * the same point leaves a green rim. Moving the rosette means moving the disc, shoulders and head
 * with it.
 */
export const Breeder = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path
      fill="#074e2a"
      d="M104 190 78 296 118 282 142 312 164 210ZM216 190 242 296 202 282 178 312 156 210Z"
    />
    <Path
      fill="#0a6638"
      d="M260.0 134.0A28 28 0 0 1 246.6 184.0A28 28 0 0 1 210.0 220.6A28 28 0 0 1 160.0 234.0A28 28 0 0 1 110.0 220.6A28 28 0 0 1 73.4 184.0A28 28 0 0 1 60.0 134.0A28 28 0 0 1 73.4 84.0A28 28 0 0 1 110.0 47.4A28 28 0 0 1 160.0 34.0A28 28 0 0 1 210.0 47.4A28 28 0 0 1 246.6 84.0A28 28 0 0 1 260.0 134.0Z"
    />
    <Circle cx={160} cy={134} r={84} fill="#ffe500" />
    <Path fill="#e1b878" d="M106 186C114 172 132 166 160 166S206 172 214 186A84 84 0 0 1 106 186Z" />
    <G transform="translate(160 136) scale(1.1)">
      <DogHead />
    </G>
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/HomeAPet.svg: change it there.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';

/**
 * Paints a dog in the doorway of a house, working forward from the ground shadow and walls to the
 * doorway and the dog. The roof is a 26-unit stroke painted last. At the peak it runs only 8 units
 * above the gable, so its lower half, 13 units, hides the gable's edge.
 */
export const HomeAPet = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="#0a6638" d="M66 136 160 56 254 136V272A14 14 0 0 1 240 286H80A14 14 0 0 1 66 272Z" />
    <Path fill="#ffe500" d="M92 286V198A68 62 0 0 1 228 198V286Z" />
    <Path fill="#e1b878" d="M106 286C106 256 128 238 160 238S214 256 214 286Z" />
    <G transform="translate(160 204) scale(1.04)">
      <DogHead />
    </G>
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={26}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M46 146 160 48 274 146"
    />
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/Individual.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { PersonHead } from '@/sites/icons/parts/PersonHead';

/**
 * Paints a person holding a cat, with the arms as a thick stroke painted last so that they cross
 * in front of it. PersonHead is scaled about the centre line: x 160 becomes 160 × .92 + 12.8 =
 * 160, so a new scale needs a new offset.
 */
export const Individual = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path fill="#0a6638" d="M50 246C54 196 96 176 160 176S266 196 270 246A140 140 0 0 1 50 246Z" />
    <G transform="translate(12.8 -4) scale(.92)">
      <PersonHead />
    </G>
    <G transform="translate(160 222) scale(1)">
      <CatHead />
    </G>
    <Path
      fill="none"
      stroke="#074e2a"
      strokeWidth={30}
      strokeLinecap="round"
      d="M84 262C118 286 202 286 236 262"
    />
  </Canvas>
);

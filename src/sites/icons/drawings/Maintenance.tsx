// Made by scripts/drawings.mjs from assets/drawings/shared/Maintenance.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Paw } from '@/sites/icons/parts/Paw';

/**
 * Paints a dog in a hard hat behind a striped barrier. The hat follows the head so that it sits on
 * top, and the white plank follows the posts and body to stand in front, with the paws laid over
 * it last. Each of the four stripes leans 22 units to the left from top to bottom. The outer two
 * repeat the plank's 12-unit corner radius, so resizing or rounding the plank differently means
 * redrawing them too.
 */
export const Maintenance = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path stroke="#042615" strokeWidth={14} strokeLinecap="round" d="M84 180V284M236 180V284" />
    <Path fill="#e1b878" d="M102 200C104 176 126 166 160 166S216 176 218 200Z" />
    <G transform="translate(160 132) scale(1.24)">
      <DogHead />
    </G>
    <Path fill="#ffe500" d="M84 98C87 56 120 32 160 32S233 56 236 98Z" />
    <Path fill="#ffef66" d="M146 33C155 31.6 165 31.6 174 33V98H146Z" />
    <Rect x={72} y={90} width={176} height={16} rx={8} fill="#ffe500" />
    <Rect x={46} y={188} width={228} height={46} rx={12} fill="#fff" />
    <Path
      fill="#0a6638"
      d="M58 188H86L64 234H58A12 12 0 0 1 46 222V200A12 12 0 0 1 58 188ZM114 188H146L124 234H92ZM174 188H206L184 234H152ZM234 188H262A12 12 0 0 1 274 200V205L260 234H212Z"
    />
    <G fill="#e1b878" transform="translate(112 190) rotate(4)">
      <Paw />
    </G>
    <G fill="#e1b878" transform="translate(208 190) rotate(-4)">
      <Paw />
    </G>
  </Canvas>
);

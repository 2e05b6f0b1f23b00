// Made by scripts/drawings.mjs from assets/drawings/shared/EmptyBox.svg: change it there.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CardboardBox } from '@/sites/icons/parts/CardboardBox';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { Paw } from '@/sites/icons/parts/Paw';
import { PawPrint } from '@/sites/icons/parts/PawPrint';

/**
 * Paints a cat looking out of a cardboard box, from back to front. The dark inner wall, the
 * stroked tail and the head come before CardboardBox, so the box covers whatever of them it
 * overlaps, while the paws and the paw print come after it and stay visible. The paws sit at x 108
 * and 184, each 38 from the head's 146, so moving the cat sideways means moving all three.
 */
export const EmptyBox = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={152} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#f5f3f0" />
    <Ellipse cx={160} cy={284} rx={112} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="#8a6508" d="M70 160H250V196H70Z" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={15}
      strokeLinecap="round"
      d="M222 168C224 138 250 138 248 112 247 100 236 98 232 106"
    />
    <G transform="translate(146 134) scale(1.22)">
      <CatHead />
    </G>
    <CardboardBox />
    <G fill="#042615" transform="translate(108 180) rotate(4) scale(1.05)">
      <Paw />
    </G>
    <G fill="#042615" transform="translate(184 180) rotate(-4) scale(1.05)">
      <Paw />
    </G>
    <G fill="#8a6508" transform="translate(112 248) rotate(-8) scale(.82)">
      <PawPrint />
    </G>
  </Canvas>
);

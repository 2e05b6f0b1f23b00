// Made by scripts/drawings.mjs from assets/drawings/shared/BuyerApplication.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { Paw } from '@/sites/icons/parts/Paw';
import { RabbitHead } from '@/sites/icons/parts/RabbitHead';

/**
 * The rabbit comes before the board, which hides whatever of it reaches below y 158; the paws come
 * after, so they lie over the board's top edge. The ticks need `fill="none"` because a bent line
 * encloses an area that would be filled, while the straight grey lines enclose none. Paws and
 * heart are coloured through the `fill` of their group, which passes down to shapes without one.
 */
export const BuyerApplication = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <G transform="translate(160 114) scale(.94)">
      <RabbitHead />
    </G>
    <Rect x={70} y={158} width={180} height={128} rx={20} fill="#0a6638" />
    <Rect x={86} y={176} width={148} height={110} rx={8} fill="#fff" />
    <Rect x={132} y={152} width={56} height={26} rx={12} fill="#ffe500" />
    <Path
      fill="none"
      stroke="#0a6638"
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M102 206 109 213 122 199M102 240 109 247 122 233"
    />
    <Path stroke="#b0a082" strokeWidth={10} strokeLinecap="round" d="M142 206H214M142 240H196" />
    <G fill="#b0a082" transform="translate(94 162) rotate(4)">
      <Paw />
    </G>
    <G fill="#b0a082" transform="translate(226 162) rotate(-4)">
      <Paw />
    </G>
    <G fill="#0a6638" transform="translate(264 112) rotate(12)">
      <Heart />
    </G>
  </Canvas>
);

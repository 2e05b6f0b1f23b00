// Made by scripts/drawings.mjs from assets/drawings/shared/FindAPet.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { LensBack } from '@/sites/icons/parts/LensBack';
import { LensFront } from '@/sites/icons/parts/LensFront';

/**
 * Paints a cat seen through a magnifying glass. The body and head lie between LensBack and
 * LensFront, so the front part is painted over the cat. Both body and head are centred on x 152,
 * not on the disc's 160, and should move together.
 */
export const FindAPet = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <LensBack />
    <Path
      fill="#042615"
      d="M92 216C96 194 120 184 152 184S208 194 212 216C196 230 176 236 152 236S108 230 92 216Z"
    />
    <G transform="translate(152 156) scale(1.28)">
      <CatHead />
    </G>
    <LensFront />
  </Canvas>
);

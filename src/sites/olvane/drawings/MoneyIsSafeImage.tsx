// Made by scripts/drawings.mjs from assets/drawings/olvane/MoneyIsSafeImage.svg: change it there.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { ShieldFront } from '@/sites/icons/parts/ShieldFront';
import { Sprig } from '@/sites/icons/parts/Sprig';

export const MoneyIsSafeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={294} rx={92} ry={9} fill="#042615" opacity={0.1} />
    <G transform="translate(36 252) rotate(-14)">
      <Sprig />
    </G>
    <Path fill="#042615" d="M104 170C92 110 100 66 126 50H194C220 66 228 110 216 170Z" />
    <Path fill="#8a6508" d="M116 170 124 90H196L204 170Z" />
    <ShieldFront />
    <G fill="#8a6508" transform="translate(160 88) scale(1.1)">
      <HorseHead />
    </G>
    <G fill="#0a6638" transform="translate(272 96) rotate(12) scale(1.1)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(50 110) rotate(-16) scale(.8)">
      <Heart />
    </G>
  </Canvas>
);

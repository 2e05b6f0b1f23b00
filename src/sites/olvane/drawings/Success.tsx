// Made by scripts/drawings.mjs from assets/drawings/olvane/Success.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { Tick } from '@/sites/icons/parts/Tick';

export const Success = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path fill="#042615" d="M84 278C70 190 76 120 112 92H208C244 120 250 190 236 278A140 140 0 0 1 84 278Z" />
    <Path fill="#8a6508" d="M98 286 116 150H204L222 286A140 140 0 0 1 98 286Z" />
    <G fill="#8a6508" transform="translate(160 138) scale(1.5)">
      <HorseHead />
    </G>
    <Path fill="#0a6638" d="M226 224 214 286 232 276 244 292 252 232Z" />
    <Path fill="#074e2a" d="M262 226 280 282 262 276 252 292 240 232Z" />
    <G transform="translate(246 212) scale(1.2)">
      <Tick />
    </G>
    <G fill="#0a6638" transform="translate(48 112) rotate(-12) scale(1.1)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(270 100) rotate(12) scale(.8)">
      <Heart />
    </G>
  </Canvas>
);

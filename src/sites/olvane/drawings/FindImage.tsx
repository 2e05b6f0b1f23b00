// Made by scripts/drawings.mjs from assets/drawings/olvane/FindImage.svg: change it there.
import { Circle, ClipPath, G } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseBody } from '@/sites/icons/parts/HorseBody';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { LensBack } from '@/sites/icons/parts/LensBack';
import { LensFront } from '@/sites/icons/parts/LensFront';
import { Sprig } from '@/sites/icons/parts/Sprig';

export const FindImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <G transform="translate(52 284) rotate(-12) scale(1.05)">
      <Sprig />
    </G>
    <G fill="#0a6638" transform="translate(276 170) rotate(14) scale(.9)">
      <Heart />
    </G>
    <LensBack />
    <ClipPath id="olvane-FindImage-lens">
      <Circle cx={152} cy={148} r={96} />
    </ClipPath>
    <G clipPath="url(#olvane-FindImage-lens)">
      <G fill="#8a6508" transform="translate(152 154) scale(1.28)">
        <HorseBody />
      </G>
      <G fill="#8a6508" transform="translate(152 154) scale(1.28)">
        <HorseHead />
      </G>
    </G>
    <LensFront />
  </Canvas>
);

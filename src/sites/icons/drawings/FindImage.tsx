// Made by scripts/drawings.mjs from assets/drawings/shared/FindImage.svg: change it there.
import { Circle, ClipPath, Ellipse, G } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { LensBack } from '@/sites/icons/parts/LensBack';
import { LensFront } from '@/sites/icons/parts/LensFront';
import { PawPrint } from '@/sites/icons/parts/PawPrint';
import { Sprig } from '@/sites/icons/parts/Sprig';

/**
 * Paints a dog inside a magnifying glass, with a sprig, a heart and a paw print behind the lens.
 * The dog is clipped to a circle of radius 96 around 152, 148: its body reaches down to y 259 + 51
 * = 310, but nothing of it shows below 148 + 96 = 244. LensFront stays outside the clipped group
 * and covers its edge. The clip's id and the url that refers to it must match.
 */
export const FindImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <G transform="translate(52 284) rotate(-12) scale(1.05)">
      <Sprig />
    </G>
    <G fill="#0a6638" transform="translate(276 170) rotate(14) scale(.9)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(266 66) rotate(16) scale(.8)">
      <PawPrint />
    </G>
    <LensBack />
    <ClipPath id="shared-FindImage-lens">
      <Circle cx={152} cy={148} r={96} />
    </ClipPath>
    <G clipPath="url(#shared-FindImage-lens)">
      <Ellipse cx={152} cy={259} rx={93} ry={51} fill="#e1b878" />
      <G transform="translate(152 160) scale(1.5)">
        <DogHead />
      </G>
    </G>
    <LensFront />
  </Canvas>
);

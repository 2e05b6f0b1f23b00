// Made by scripts/drawings.mjs from assets/drawings/shared/MoneyIsSafeImage.svg: change it there.
import { Circle, Ellipse, G } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { Paw } from '@/sites/icons/parts/Paw';
import { PawPrint } from '@/sites/icons/parts/PawPrint';
import { ShieldFront } from '@/sites/icons/parts/ShieldFront';
import { Sprig } from '@/sites/icons/parts/Sprig';

/**
 * Paints a dog holding a shield, with a sprig, a heart and a paw print around it. The head must
 * come before ShieldFront and the paws after it, so that the dog seems to stand behind the shield
 * and grip it. The paws are 56 units either side of x 160, with turns of 6 and -6. No
 * naturalHeight is passed here, so that prop is set only if the caller supplies it.
 */
export const MoneyIsSafeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={294} rx={92} ry={9} fill="#042615" opacity={0.1} />
    <G transform="translate(36 252) rotate(-14)">
      <Sprig />
    </G>
    <G transform="translate(160 90) scale(1.24)">
      <DogHead />
    </G>
    <ShieldFront />
    <G fill="#e1b878" transform="translate(104 150) rotate(6) scale(1.15)">
      <Paw />
    </G>
    <G fill="#e1b878" transform="translate(216 150) rotate(-6) scale(1.15)">
      <Paw />
    </G>
    <G fill="#0a6638" transform="translate(272 96) rotate(12) scale(1.1)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(48 96) rotate(-16) scale(.75)">
      <PawPrint />
    </G>
  </Canvas>
);

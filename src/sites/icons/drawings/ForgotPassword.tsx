// Made by scripts/drawings.mjs from assets/drawings/shared/ForgotPassword.svg: change it there.
import { Circle, G } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { Padlock } from '@/sites/icons/parts/Padlock';
import { Paw } from '@/sites/icons/parts/Paw';
import { PawPrint } from '@/sites/icons/parts/PawPrint';
import { Shackle } from '@/sites/icons/parts/Shackle';

/**
 * Paints a dog holding on to a padlock. The head comes after Shackle and before Padlock, so it
 * lies in front of the one and behind the other, and the paws come later still to rest on the
 * lock. They stand 42 units either side of x 160 with opposite turns. The heart and paw print are
 * loose decoration at the sides.
 */
export const ForgotPassword = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Shackle />
    <G transform="translate(160 124) scale(.94)">
      <DogHead />
    </G>
    <Padlock />
    <G fill="#e1b878" transform="translate(118 164) rotate(4)">
      <Paw />
    </G>
    <G fill="#e1b878" transform="translate(202 164) rotate(-4)">
      <Paw />
    </G>
    <G fill="#0a6638" transform="translate(270 108) rotate(12)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(48 118) rotate(-16) scale(.75)">
      <PawPrint />
    </G>
  </Canvas>
);

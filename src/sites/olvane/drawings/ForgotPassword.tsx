// Made by scripts/drawings.mjs from assets/drawings/olvane/ForgotPassword.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { Padlock } from '@/sites/icons/parts/Padlock';
import { Shackle } from '@/sites/icons/parts/Shackle';

export const ForgotPassword = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Shackle />
    <Path fill="#042615" d="M112 170C106 120 108 96 126 78H194C212 96 214 120 208 170Z" />
    <Path fill="#8a6508" d="M122 170 128 100H192L198 170Z" />
    <Padlock />
    <G fill="#8a6508" transform="translate(160 116) scale(1.02)">
      <HorseHead />
    </G>
    <Circle cx={160} cy={215} r={17} fill="#ffe500" />
    <G fill="#0a6638" transform="translate(270 108) rotate(12)">
      <Heart />
    </G>
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/olvane/OpportunityImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Bell } from '@/sites/icons/parts/Bell';
import { BellRim } from '@/sites/icons/parts/BellRim';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';

export const OpportunityImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Bell />
    <Path fill="#042615" d="M108 240C106 190 108 150 130 128H190C212 150 214 190 212 240Z" />
    <Path fill="#8a6508" d="M118 240 128 160H192L202 240Z" />
    <G fill="#8a6508" transform="translate(160 162) scale(1.06)">
      <HorseHead />
    </G>
    <BellRim />
    <G fill="#0a6638" transform="translate(56 178) rotate(-12)">
      <Heart />
    </G>
  </Canvas>
);

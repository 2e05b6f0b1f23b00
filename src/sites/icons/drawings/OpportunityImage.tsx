// Made by scripts/drawings.mjs from assets/drawings/shared/OpportunityImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Bell } from '@/sites/icons/parts/Bell';
import { BellRim } from '@/sites/icons/parts/BellRim';
import { Heart } from '@/sites/icons/parts/Heart';
import { RabbitHead } from '@/sites/icons/parts/RabbitHead';

/**
 * Paints a rabbit in a bell. The shoulders and head are painted over Bell, and BellRim is painted
 * over them, so swapping these steps would put the rabbit behind the bell or in front of its rim.
 * The heart is separate decoration on the left.
 */
export const OpportunityImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Bell />
    <Path fill="#b0a082" d="M110 240C112 218 132 206 160 206S208 218 210 240Z" />
    <G transform="translate(160 182) scale(.98)">
      <RabbitHead />
    </G>
    <BellRim />
    <G fill="#0a6638" transform="translate(56 178) rotate(-12)">
      <Heart />
    </G>
  </Canvas>
);

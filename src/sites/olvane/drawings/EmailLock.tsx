// Made by scripts/drawings.mjs from assets/drawings/olvane/EmailLock.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { EnvelopeBack } from '@/sites/icons/parts/EnvelopeBack';
import { EnvelopeFront } from '@/sites/icons/parts/EnvelopeFront';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';

export const EmailLock = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <EnvelopeBack />
    <Path fill="#042615" d="M108 230C100 160 104 116 128 94H192C216 116 220 160 212 230Z" />
    <Path fill="#8a6508" d="M118 230 126 130H194L202 230Z" />
    <G fill="#8a6508" transform="translate(160 134) scale(1.14)">
      <HorseHead />
    </G>
    <EnvelopeFront />
    <G fill="#0a6638" transform="translate(58 92) rotate(-12) scale(1.1)">
      <Heart />
    </G>
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/EmailLock.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { EnvelopeBack } from '@/sites/icons/parts/EnvelopeBack';
import { EnvelopeFront } from '@/sites/icons/parts/EnvelopeFront';
import { Heart } from '@/sites/icons/parts/Heart';
import { Paw } from '@/sites/icons/parts/Paw';

/**
 * Paints a cat sitting in an envelope, building depth from the order of the elements. The body and
 * head come between EnvelopeBack and EnvelopeFront, so the front covers what it overlaps, and the
 * paws follow it to lie on top. The paws mirror each other about x 160, at 108 and 212 with turns
 * of 24 and -24.
 */
export const EmailLock = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <EnvelopeBack />
    <Path fill="#042615" d="M100 230C100 196 124 172 160 172S220 196 220 230Z" />
    <G transform="translate(160 142) scale(1.16)">
      <CatHead />
    </G>
    <EnvelopeFront />
    <G fill="#042615" transform="translate(108 196) rotate(24)">
      <Paw />
    </G>
    <G fill="#042615" transform="translate(212 196) rotate(-24)">
      <Paw />
    </G>
    <G fill="#0a6638" transform="translate(58 92) rotate(-12) scale(1.1)">
      <Heart />
    </G>
  </Canvas>
);

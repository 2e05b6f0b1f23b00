// Made by scripts/drawings.mjs from assets/drawings/shared/Messages.svg: change it there.
import { Circle, G } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { Paw } from '@/sites/icons/parts/Paw';
import { QuietBubble } from '@/sites/icons/parts/QuietBubble';
import { RabbitHead } from '@/sites/icons/parts/RabbitHead';

/**
 * Paints a rabbit behind a speech bubble on a beige disc. The head comes before QuietBubble, so
 * the bubble covers the part it overlaps, and the paws come after to rest on it. Their fill
 * repeats the beige-brown used for rabbits elsewhere in the set, and they mirror each other about
 * x 160.
 */
export const Messages = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#f5f3f0" />
    <G transform="translate(160 128) scale(1.02)">
      <RabbitHead />
    </G>
    <QuietBubble />
    <G fill="#b0a082" transform="translate(108 174) rotate(4)">
      <Paw />
    </G>
    <G fill="#b0a082" transform="translate(212 174) rotate(-4)">
      <Paw />
    </G>
    <G fill="#3dcc85" transform="translate(266 108) rotate(12)">
      <Heart />
    </G>
  </Canvas>
);

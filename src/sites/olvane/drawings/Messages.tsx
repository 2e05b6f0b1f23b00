// Made by scripts/drawings.mjs from assets/drawings/olvane/Messages.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { QuietBubble } from '@/sites/icons/parts/QuietBubble';

export const Messages = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#f5f3f0" />
    <Path fill="#042615" d="M106 176C100 124 104 92 126 72H194C216 92 220 124 214 176Z" />
    <Path fill="#8a6508" d="M116 176 124 104H196L204 176Z" />
    <QuietBubble />
    <G fill="#8a6508" transform="translate(160 116) scale(1.12)">
      <HorseHead />
    </G>
    <G fill="#3dcc85" transform="translate(266 108) rotate(12)">
      <Heart />
    </G>
  </Canvas>
);

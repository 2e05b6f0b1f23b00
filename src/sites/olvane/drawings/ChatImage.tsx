// Made by scripts/drawings.mjs from assets/drawings/olvane/ChatImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { BubbleGreen } from '@/sites/icons/parts/BubbleGreen';
import { BubbleYellow } from '@/sites/icons/parts/BubbleYellow';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';

export const ChatImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <BubbleGreen />
    <Path fill="#042615" d="M74 190C70 150 74 110 94 90H144C164 110 168 150 164 190Z" />
    <Path fill="#8a6508" d="M83 190 92 120H146L155 190Z" />
    <G fill="#8a6508" transform="translate(119 124) scale(1.05)">
      <HorseHead />
    </G>
    <BubbleYellow />
    <Path fill="#b0a082" d="M204 266 212 216H256L264 266Z" />
    <G fill="#b0a082" transform="translate(234 214) scale(.76)">
      <HorseHead />
    </G>
    <G fill="#0a6638" transform="translate(262 84) rotate(12) scale(1.25)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(290 116) rotate(-10) scale(.7)">
      <Heart />
    </G>
  </Canvas>
);

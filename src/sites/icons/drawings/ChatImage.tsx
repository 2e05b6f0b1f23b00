// Made by scripts/drawings.mjs from assets/drawings/shared/ChatImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { BubbleGreen } from '@/sites/icons/parts/BubbleGreen';
import { BubbleYellow } from '@/sites/icons/parts/BubbleYellow';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { PawPrint } from '@/sites/icons/parts/PawPrint';

/**
 * Each bubble is painted before the shoulders and head that sit in it, and the yellow group
 * follows the green one, so it lies on top where they meet. In a group's `transform` the part is
 * scaled first, then turned, then moved, so the `translate` numbers stay in units of the box. No
 * natural height is given, so the default size is 320 by 320.
 */
export const ChatImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <BubbleGreen />
    <Path fill="#e1b878" d="M54 190C56 172 80 160 112 160S168 172 170 190Z" />
    <G transform="translate(112 126) scale(1.12)">
      <DogHead />
    </G>
    <BubbleYellow />
    <Path fill="#042615" d="M191 266C193 254 210 248 234 248S275 254 277 266Z" />
    <G transform="translate(234 220) scale(.94)">
      <CatHead />
    </G>
    <G fill="#0a6638" transform="translate(262 84) rotate(12) scale(1.25)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(290 116) rotate(-10) scale(.7)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(74 266) rotate(-16) scale(.8)">
      <PawPrint />
    </G>
  </Canvas>
);

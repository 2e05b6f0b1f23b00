// Made by scripts/drawings.mjs from assets/drawings/shared/Feedback.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';

/**
 * Paints a dog with a question mark in a speech bubble. The lower edge of the dog's body is an arc
 * of radius 140, the same as the disc, so the body ends at the disc's rim. The mark's dot is a
 * line only 0.1 long, which the round caps of the 11-unit stroke turn into a visible dot.
 */
export const Feedback = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={136} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path fill="#e1b878" d="M58 256C56 226 90 202 132 202S208 230 206 292A140 140 0 0 1 58 256Z" />
    <Path fill="#0a6638" d="M92 214C112 232 152 232 172 214L177 228C154 248 110 248 87 228Z" />
    <G transform="translate(130 164) rotate(-14) scale(1.42)">
      <DogHead />
    </G>
    <Path
      fill="#ffe500"
      d="M222 30H262A36 36 0 0 1 298 66V94A36 36 0 0 1 262 130H244L222 152C218 156 213 154 213 148V129A36 36 0 0 1 186 94V66A36 36 0 0 1 222 30Z"
    />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={11}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M228 66C228 54 236 51 243 51 251 51 257 57 257 64 257 75 243 74 243 86M243 106V106.1"
    />
  </Canvas>
);

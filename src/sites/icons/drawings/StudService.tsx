// Made by scripts/drawings.mjs from assets/drawings/shared/StudService.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { SecondDog } from '@/sites/icons/parts/SecondDog';

/**
 * Draws two dog heads in front of a heart. SecondDog is painted first, so DogHead lies in front
 * where they meet. Each transform scales, then turns, then moves, so a head tilts about its own
 * origin and not about the canvas corner.
 */
export const StudService = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path
      fill="#0a6638"
      d="M160 292C20 206 20 64 106 52 134 48 154 64 160 82 166 64 186 48 214 52 300 64 300 206 160 292Z"
    />
    <G transform="translate(214 144) rotate(8) scale(.96)">
      <SecondDog />
    </G>
    <G transform="translate(112 176) rotate(-8) scale(1.12)">
      <DogHead />
    </G>
  </Canvas>
);

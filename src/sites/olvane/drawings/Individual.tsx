// Made by scripts/drawings.mjs from assets/drawings/olvane/Individual.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { PersonHead } from '@/sites/icons/parts/PersonHead';

export const Individual = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path fill="#0a6638" d="M42 236C48 206 74 194 106 194S176 210 176 299A140 140 0 0 1 42 236Z" />
    <G transform="translate(-36 38) scale(.88)">
      <PersonHead />
    </G>
    <Path
      fill="#042615"
      d="M160 300C146 190 156 120 184 92H250C276 116 290 180 282 228A140 140 0 0 1 160 300Z"
    />
    <Path fill="#8a6508" d="M170 299.6 184 150H252L266 252A140 140 0 0 1 170 299.6Z" />
    <G fill="#8a6508" transform="translate(218 146) scale(1.28)">
      <HorseHead />
    </G>
  </Canvas>
);

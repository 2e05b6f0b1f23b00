// Made by scripts/drawings.mjs from assets/drawings/olvane/EmptyBox.svg: change it there.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CardboardBox } from '@/sites/icons/parts/CardboardBox';
import { HorseHead } from '@/sites/icons/parts/HorseHead';

export const EmptyBox = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={152} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#f5f3f0" />
    <Ellipse cx={160} cy={284} rx={112} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="#6b4c02" d="M70 160H250V196H70Z" />
    <Path fill="#042615" d="M102 196C94 130 98 90 124 68H190C216 90 220 130 212 196Z" />
    <Path fill="#8a6508" d="M114 196 122 110H192L200 196Z" />
    <G fill="#8a6508" transform="translate(157 106) scale(1.14)">
      <HorseHead />
    </G>
    <CardboardBox />
  </Canvas>
);

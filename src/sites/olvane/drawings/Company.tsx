// Made by scripts/drawings.mjs from assets/drawings/olvane/Company.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { ShopAwning } from '@/sites/icons/parts/ShopAwning';
import { ShopWindow } from '@/sites/icons/parts/ShopWindow';

export const Company = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <ShopWindow />
    <Path fill="#042615" d="M106 252C104 210 108 180 126 164H194C212 180 216 210 214 252Z" />
    <Path fill="#8a6508" d="M116 252 124 180H196L204 252Z" />
    <ShopAwning />
    <G fill="#8a6508" transform="translate(160 196) scale(.98)">
      <HorseHead />
    </G>
  </Canvas>
);

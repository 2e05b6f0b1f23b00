// Made by scripts/drawings.mjs from assets/drawings/shared/Company.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { ShopAwning } from '@/sites/icons/parts/ShopAwning';
import { ShopWindow } from '@/sites/icons/parts/ShopWindow';

/**
 * The order gives the depth: window, shoulders, head, then the awning last, so that it covers
 * anything it overlaps. The head goes after the shoulders for the same reason. The default size is
 * 72 by 72.
 */
export const Company = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <ShopWindow />
    <Path fill="#042615" d="M108 252C108 230 128 216 160 216S212 230 212 252Z" />
    <G transform="translate(160 204) scale(.96)">
      <CatHead />
    </G>
    <ShopAwning />
  </Canvas>
);

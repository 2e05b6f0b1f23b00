// Made by scripts/drawings.mjs from assets/drawings/shared/UmbrellaColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws an umbrella on a pale disc. The 256-unit art shrinks to 24 units and moves by 8, so its
 * top at (128,32) lands on (20,11). The faint layer covers just the two outer panels, and the
 * solid path above it has three holes, so the tint shows at the sides while the middle panel shows
 * the disc.
 */
export const UmbrellaColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#e8f6fc" />
    <G transform="translate(8 8) scale(.09375)">
      <Path
        fill="#0d71a8"
        opacity={0.2}
        d="M128,32S88,64,88,136H32a8,8,0,0,1-8-8.71A104.21,104.21,0,0,1,128,32Zm104,95.29A104.21,104.21,0,0,0,128,32s40,32,40,104h56A8,8,0,0,0,232,127.29Z"
      />
      <Path
        fill="#0d71a8"
        d="M243.93,126.3A116.43,116.43,0,0,0,49,50.81a115.45,115.45,0,0,0-37,75.49A20,20,0,0,0,32,148h84v52a36,36,0,0,0,72,0,12,12,0,0,0-24,0,12,12,0,0,1-24,0V148h84a20,20,0,0,0,20-21.7ZM100.41,124c2.67-39.33,18.08-63.51,27.59-74.87,9.52,11.39,24.92,35.56,27.59,74.87ZM65.31,68.46A92,92,0,0,1,99,48.65C88.8,65.25,78.39,90.08,76.36,124H36.44A91.56,91.56,0,0,1,65.31,68.46ZM179.64,124c-2-33.92-12.44-58.75-22.65-75.35A92.19,92.19,0,0,1,219.56,124Z"
      />
    </G>
  </Canvas>
);

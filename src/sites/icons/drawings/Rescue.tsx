// Made by scripts/drawings.mjs from assets/drawings/shared/Rescue.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';

/**
 * Draws a dog inside a lifebuoy. A radius of 92 with a 44-unit stroke makes a white ring from 70
 * to 114 units out, and the four green arcs need the same radius and width to cover it exactly.
 * The body comes before the head, so the head overlaps it.
 */
export const Rescue = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={72} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Circle cx={160} cy={160} r={92} fill="#ccffe5" stroke="#fff" strokeWidth={44} />
    <Path
      fill="none"
      stroke="#0a6638"
      strokeWidth={44}
      d="M127.6 73.9A92 92 0 0 1 192.4 73.9M246.1 127.6A92 92 0 0 1 246.1 192.4M192.4 246.1A92 92 0 0 1 127.6 246.1M73.9 192.4A92 92 0 0 1 73.9 127.6"
    />
    <Path
      fill="#e1b878"
      d="M100 196C106 184 130 178 160 178S214 184 220 196C208 220 186 230 160 230S112 220 100 196Z"
    />
    <G transform="translate(160 158) scale(1.14)">
      <DogHead />
    </G>
  </Canvas>
);

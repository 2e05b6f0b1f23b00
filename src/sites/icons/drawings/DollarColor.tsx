// Made by scripts/drawings.mjs from assets/drawings/shared/DollarColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a two-tone dollar sign on a pale yellow disc. The sign keeps its 256-unit coordinates and
 * is scaled by .09375 to 24 units, then moved by 8, so it spans 8 to 32 in the 40-unit box. The
 * 20% tint comes first and the solid strokes are painted over it.
 */
export const DollarColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#fffacc" />
    <G transform="translate(8 8) scale(.09375)">
      <Path
        fill="#6b4c02"
        opacity={0.2}
        d="M192,168a40,40,0,0,1-40,40H128V128h24A40,40,0,0,1,192,168ZM112,48a40,40,0,0,0,0,80h16V48Z"
      />
      <Path
        fill="#6b4c02"
        d="M152,116H140V60h4a28,28,0,0,1,28,28,12,12,0,0,0,24,0,52.06,52.06,0,0,0-52-52h-4V24a12,12,0,0,0-24,0V36h-4a52,52,0,0,0,0,104h4v56H104a28,28,0,0,1-28-28,12,12,0,0,0-24,0,52.06,52.06,0,0,0,52,52h12v12a12,12,0,0,0,24,0V220h12a52,52,0,0,0,0-104Zm-40,0a28,28,0,0,1,0-56h4v56Zm40,80H140V140h12a28,28,0,0,1,0,56Z"
      />
    </G>
  </Canvas>
);

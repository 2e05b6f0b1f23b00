// Made by scripts/drawings.mjs from assets/drawings/shared/MoneyColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a two-tone banknote on a pale green disc. The solid path has openings at its four corners
 * and in its central ring, and the 20% tint painted beneath shows through them. The tint shapes
 * are larger than the openings, radius 32 against 16 at the centre, so no gap appears at the
 * edges. After scaling and moving, the note runs from 4 × .09375 + 8 = 8.375 to 31.625 across the
 * box.
 */
export const MoneyColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#ccffe5" />
    <G transform="translate(8 8) scale(.09375)">
      <Path
        fill="#0a6638"
        opacity={0.2}
        d="M160,128a32,32,0,1,1-32-32A32,32,0,0,1,160,128Zm40-64a48.85,48.85,0,0,0,40,40V64Zm0,128h40V152A48.85,48.85,0,0,0,200,192ZM16,152v40H56A48.85,48.85,0,0,0,16,152Zm0-48A48.85,48.85,0,0,0,56,64H16Z"
      />
      <Path
        fill="#0a6638"
        d="M240,52H16A12,12,0,0,0,4,64V192a12,12,0,0,0,12,12H240a12,12,0,0,0,12-12V64A12,12,0,0,0,240,52ZM181.21,180H74.79A60.18,60.18,0,0,0,28,133.21V122.79A60.18,60.18,0,0,0,74.79,76H181.21A60.18,60.18,0,0,0,228,122.79v10.42A60.18,60.18,0,0,0,181.21,180ZM228,97.94A36.23,36.23,0,0,1,206.06,76H228ZM49.94,76A36.23,36.23,0,0,1,28,97.94V76ZM28,158.06A36.23,36.23,0,0,1,49.94,180H28ZM206.06,180A36.23,36.23,0,0,1,228,158.06V180ZM128,88a40,40,0,1,0,40,40A40,40,0,0,0,128,88Zm0,56a16,16,0,1,1,16-16A16,16,0,0,1,128,144Z"
      />
    </G>
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/shared/IdCard.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws an identity card in two tones of one blue, with no disc behind it. The 20% tint goes
 * first, and the solid path adds the frame, the person and two text lines. The tint runs from x 32
 * to 224 and the frame is 24 units thick, from 20 to 44 on the left, so it hides the tint's edge.
 */
export const IdCard = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={32} {...props}>
    <Path
      fill="#0d71a8"
      opacity={0.2}
      d="M216,48H40a8,8,0,0,0-8,8V200a8,8,0,0,0,8,8H216a8,8,0,0,0,8-8V56A8,8,0,0,0,216,48ZM96,144a24,24,0,1,1,24-24A24,24,0,0,1,96,144Z"
    />
    <Path
      fill="#0d71a8"
      d="M148,108a12,12,0,0,1,12-12h28a12,12,0,0,1,0,24H160A12,12,0,0,1,148,108Zm40,28H168a12,12,0,0,0,0,24h20a12,12,0,0,0,0-24Zm48-80V200a20,20,0,0,1-20,20H40a20,20,0,0,1-20-20V56A20,20,0,0,1,40,36H216A20,20,0,0,1,236,56Zm-24,4H44V196H212ZM58.28,159.37A43.82,43.82,0,0,1,71.53,142a36,36,0,1,1,56.94,0,43.84,43.84,0,0,1,13.26,17.37,12,12,0,0,1-22.15,9.26C116.48,161.19,108.42,156,100,156s-16.47,5.2-19.59,12.63a12,12,0,1,1-22.13-9.26ZM88,120a12,12,0,1,0,12-12A12,12,0,0,0,88,120Z"
    />
  </Canvas>
);

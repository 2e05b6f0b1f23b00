// Made by scripts/drawings.mjs from assets/drawings/shared/Delivery.svg: change it there.
import { Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a delivery truck as a single path on a 256-unit square. The path sets no fill, so its
 * colour comes from what it inherits through Canvas, which is given ownColor here. The caller's
 * props are spread last, so a prop of the same name replaces the value written before it.
 */
export const Delivery = (props: DrawingProps) => (
  <Canvas viewBox="0 0 256 256" naturalHeight={24} ownColor="#595143" {...props}>
    <Path d="M255.14,115.54l-14-35A19.89,19.89,0,0,0,222.58,68H196V64a12,12,0,0,0-12-12H32A20,20,0,0,0,12,72V184a20,20,0,0,0,20,20H46.06a36,36,0,0,0,67.88,0h44.12a36,36,0,0,0,67.88,0H236a20,20,0,0,0,20-20V120A21.7,21.7,0,0,0,255.14,115.54ZM196,92h23.88l6.4,16H196ZM80,204a12,12,0,1,1,12-12A12,12,0,0,1,80,204Zm92-41.92A36.32,36.32,0,0,0,158.06,180H113.94a36,36,0,0,0-67.88,0H36V140H172ZM172,116H36V76H172Zm20,88a12,12,0,1,1,12-12A12,12,0,0,1,192,204Zm40-24h-6.06A36.09,36.09,0,0,0,196,156.23V132h36Z" />
  </Canvas>
);

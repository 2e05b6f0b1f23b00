// Made by scripts/drawings.mjs from assets/drawings/shared/SmallLogo.svg: change it there.
import { Circle, Ellipse, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a white paw with one yellow toe on a green disc that fills the 24-unit box. Each toe turns
 * about its own centre, so its rotate repeats cx and cy, and moving a toe means changing both
 * places. The toes mirror about x = 12, as in 5.6 + 18.4 = 24.
 */
export const SmallLogo = (props: DrawingProps) => (
  <Canvas viewBox="0 0 24 24" {...props}>
    <Circle cx={12} cy={12} r={12} fill="#0a6638" />
    <Path
      fill="#fff"
      d="M12 10.6C14.6 10.6 17 13.7 17 16.3 17 18.3 15.5 19.4 13.9 19.2 12.6 19 11.4 19 10.1 19.2 8.5 19.4 7 18.3 7 16.3 7 13.7 9.4 10.6 12 10.6Z"
    />
    <Ellipse fill="#fff" cx={5.6} cy={11.1} rx={1.7} ry={2.3} transform="rotate(-22 5.6 11.1)" />
    <Ellipse fill="#fff" cx={9.6} cy={6.9} rx={1.8} ry={2.5} transform="rotate(-6 9.6 6.9)" />
    <Ellipse fill="#fff" cx={14.4} cy={6.9} rx={1.8} ry={2.5} transform="rotate(6 14.4 6.9)" />
    <Ellipse fill="#ffe500" cx={18.4} cy={11.1} rx={1.7} ry={2.3} transform="rotate(22 18.4 11.1)" />
  </Canvas>
);

// Made by scripts/drawings.mjs from assets/drawings/parts/PawPrint.svg: change it there.
import { Ellipse } from 'react-native-svg';

/**
 * Draws a paw print around the origin from five ellipses without a fill, so the surrounding group
 * picks the colour. The side toes turn about their own centres.
 */
export const PawPrint = () => (
  <>
    <Ellipse cx={0} cy={8} rx={13} ry={10.5} />
    <Ellipse cx={-15} cy={-5} rx={5} ry={6.6} transform="rotate(-20 -15 -5)" />
    <Ellipse cx={-5.6} cy={-13} rx={5} ry={7} />
    <Ellipse cx={5.6} cy={-13} rx={5} ry={7} />
    <Ellipse cx={15} cy={-5} rx={5} ry={6.6} transform="rotate(20 15 -5)" />
  </>
);
